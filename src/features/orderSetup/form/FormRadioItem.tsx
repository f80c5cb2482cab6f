import { RadioItem, type RadioItemProps } from '@zor/common/ui/choice/RadioItem';
import { Spacing } from '@zor/common/ui/theme/scales';
import { View } from 'react-native';

/** The circle brings the side margin of a page; a form inside such a margin takes it back. */
export const FormRadioItem = (props: RadioItemProps<string>) => (
  <View style={{ marginRight: -Spacing.Light }}>
    <RadioItem {...props} />
  </View>
);
