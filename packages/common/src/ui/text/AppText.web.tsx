import { Text, type TextProps } from 'react-native';

import { FittedText } from './FittedText';

/** Every text of the app. */
export const AppText = ({ adjustsFontSizeToFit, ...props }: TextProps) =>
  adjustsFontSizeToFit ? <FittedText {...props} /> : <Text {...props} />;
