/*
 * Shows one pressable line of text with an optional picture on either side. Pictures that are not
 * given take no place in the row, and both share one style, so they come out the same size.
 */
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { AppText } from '@zor/common/ui/text/AppText';
import { Image, type ImageSourcePropType } from 'react-native';

import { OrderSetupWizardStyles as styles } from '../wizard/orderSetupWizardStyles';

interface AddressRowProps {
  text?: string;
  onPress: () => void;
  icon?: ImageSourcePropType;
  arrow?: ImageSourcePropType;
}

export const AddressRow = ({ text, onPress, icon, arrow }: AddressRowProps) => (
  <PressableOpacity onPress={onPress} style={styles.row}>
    {icon && <Image source={icon} style={styles.icon} />}
    <AppText style={styles.rowText}>{text}</AppText>
    {arrow && <Image source={arrow} style={styles.icon} />}
  </PressableOpacity>
);
