import { Text, type TextProps } from 'react-native';

/** Every text of the app: it keeps its size whatever the system's font scale is. */
export const AppText = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
