/*
 * Draws a wallet's name in white on a black face with the corners the caller asks for. It handles
 * no press itself and grows to fill its parent, so the parent must supply both the height and the
 * press.
 */
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { StyleSheet, View } from 'react-native';

/** Looks like a wallet's own button, for builds whose native layer lacks that. */
export const WalletName = ({ name, cornerRadius }: { name: string; cornerRadius: number }) => (
  <View style={[styles.face, { borderRadius: cornerRadius }]}>
    <AppText style={styles.name}>{name}</AppText>
  </View>
);

const styles = StyleSheet.create({
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
  name: { ...Typography.headline, color: Colors.white },
});
