import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

export const ScannerNotAuthorized = () => (
  <View style={styles.column}>
    <Image source={images.illustration_error} resizeMode="contain" style={styles.picture} />
    <AppText style={styles.text}>{t('OrderManagement:scanCameraNotAuthorized')}</AppText>
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.Light },
  picture: { width: 264, height: 212 },
  text: { ...Typography.titleTwo, color: Colors.white, textAlign: 'center' },
});
