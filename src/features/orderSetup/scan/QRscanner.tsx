import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { CodeCamera } from '@zor/common/ui/camera/CodeCamera';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScannerNotAuthorized } from './ScannerNotAuthorized';

export interface QRscannerProps {
  /** Unknown until the customer has answered. */
  isCameraAllowed?: boolean;
  isError: boolean;
  /** Missing while nothing is to be read. */
  onScan?: (text: string) => void;
  navigateBack: () => void;
}

/** Looks for the code on a table. */
export function QRscanner({ isCameraAllowed, isError, onScan, navigateBack }: QRscannerProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <StatusBar barStyle="light-content" backgroundColor={Colors.black} />
      <View style={styles.top}>
        <AppText role="heading" style={styles.title}>
          {t('OrderManagement:scanQrCTA')}
        </AppText>
        <ErrorAlert
          isVisible={isError}
          title={t('OrderManagement:scanErrorMessage')}
          testId="QRscannerErrorAlert"
        />
      </View>
      <View style={styles.window}>
        {isCameraAllowed && (
          <View style={styles.picture}>
            <CodeCamera onScan={onScan} />
          </View>
        )}
        {isCameraAllowed === false ? (
          <ScannerNotAuthorized />
        ) : (
          <Image source={images.qr_frame} style={styles.frame} />
        )}
      </View>
      <View style={styles.bottom}>
        <IconButton iconImage={icons.icon_close} onPress={navigateBack} />
      </View>
    </View>
  );
}

/** The frame's corners lie in its outer 8 points. */
const frame = { width: 296, height: 300 };

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
  top: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingTop: Spacing.Thick,
    paddingHorizontal: Spacing.Light,
    gap: Spacing.Light,
  },
  title: { ...Typography.largeTitle, color: Colors.white },
  window: frame,
  picture: { ...StyleSheet.absoluteFill, margin: Spacing.Thin, overflow: 'hidden' },
  frame: { ...StyleSheet.absoluteFill, ...frame },
  bottom: { flex: 1, justifyContent: 'flex-end', paddingBottom: Spacing.Wide },
});
