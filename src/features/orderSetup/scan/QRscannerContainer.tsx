import { branchActions } from '@zor/common/data/branch/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { openCode } from '@zor/common/platform/links';
import { requestCameraPermission } from '@zor/common/platform/permissions/camera';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { CodeCamera } from '@zor/common/ui/camera/CodeCamera';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { usePageTitle } from '@zor/common/ui/header/usePageTitle';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useState } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { navigate } from '../../../navigation/navigate';

const ERROR_MS = 3000;

export const ScannerNotAuthorized = () => (
  <View style={styles.refusal}>
    <Image source={images.illustration_error} resizeMode="contain" style={styles.illustration} />
    <AppText style={styles.refusalText}>{t('OrderManagement:scanCameraNotAuthorized')}</AppText>
  </View>
);

interface QRscannerProps {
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
  usePageTitle(t('OrderManagement:scanQrCTA'));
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
        {isCameraAllowed === false && <ScannerNotAuthorized />}
        <Image source={images.qr_frame} style={styles.frame} />
      </View>
      <View style={styles.bottom}>
        <IconButton iconImage={icons.icon_close} onPress={navigateBack} />
      </View>
    </View>
  );
}

/** Opens the link in a table's code; following it sets up the order and leads to the menu. */
export function QRscannerContainer() {
  const dispatch = useAppDispatch();
  const isError = useAppSelector((state) => state.branch.tableServiceError);
  const [isCameraAllowed, setCameraAllowed] = useState<boolean>();
  const [isScanned, setScanned] = useState(false);

  useEffect(() => {
    dispatch(branchActions.clearBranchState());
    void requestCameraPermission().then(setCameraAllowed);
  }, [dispatch]);

  useEffect(() => {
    if (!isError) return;
    const timer = setTimeout(() => {
      dispatch(branchActions.clearBranchState());
      setScanned(false);
    }, ERROR_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isError]);

  const onScan = (text: string) => {
    if (!text) return;
    setScanned(true);
    openCode(text);
  };
  return (
    <QRscanner
      isCameraAllowed={isCameraAllowed}
      isError={isError}
      onScan={isScanned ? undefined : onScan}
      navigateBack={() => navigate('OrderSetup', { confirmNavigatesTo: 'Menu' })}
    />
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
  refusal: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.Light },
  illustration: { width: 264, height: 212 },
  refusalText: { ...Typography.titleTwo, color: Colors.white, textAlign: 'center' },
  bottom: { flex: 1, justifyContent: 'flex-end', paddingBottom: Spacing.Wide },
});
