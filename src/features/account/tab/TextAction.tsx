import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { StyleSheet } from 'react-native';

export interface TextActionProps {
  title: string;
  id: string;
  onPress: () => void;
}

/** A button that is nothing but its title. */
export const TextAction = ({ title, id, onPress }: TextActionProps) => (
  <PressableOpacity onPress={onPress} style={styles.button} {...testId(id)}>
    <AppText style={Typography.titleThree}>{title}</AppText>
  </PressableOpacity>
);

const styles = StyleSheet.create({ button: { minHeight: 44, justifyContent: 'center' } });
