import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { IconWithYellowBackground } from '@zor/common/ui/content/IconWithYellowBackground';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

interface OrderTypeRowProps {
  icon: ImageSourcePropType;
  name: string;
  changeTitle: string;
  onChange: () => void;
}

/** The order type, and the way to the other one. */
export const OrderTypeRow = ({ icon, name, changeTitle, onChange }: OrderTypeRowProps) => (
  <View style={styles.row}>
    <IconWithYellowBackground source={icon} width={40} height={40} iconWidth={30} iconHeight={24} />
    <AppText style={styles.name}>{name}</AppText>
    <View style={styles.change}>
      <TertiaryButton title={changeTitle} onClick={onChange} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  name: { ...Typography.titleTwo, fontSize: 22, flex: 1 },
  change: { flexDirection: 'row' },
});
