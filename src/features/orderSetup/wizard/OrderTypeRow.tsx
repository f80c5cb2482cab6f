import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

export interface OrderTypeRowProps {
  icon: ImageSourcePropType;
  name: string;
  changeTitle: string;
  onChange: () => void;
}

/** The order type, and the way to the other one. */
export const OrderTypeRow = ({ icon, name, changeTitle, onChange }: OrderTypeRowProps) => (
  <View style={styles.row}>
    <View style={styles.badge}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
    </View>
    <AppText style={styles.name}>{name}</AppText>
    <View style={styles.change}>
      <TertiaryButton title={changeTitle} onClick={onChange} />
    </View>
  </View>
);

const BADGE = 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.yellow,
  },
  icon: { width: 30, height: 24 },
  name: { ...Typography.titleTwo, flex: 1 },
  change: { flexDirection: 'row' },
});
