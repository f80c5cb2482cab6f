import type { TextProps } from 'react-native';

export type FadingTextProps = {
  text: string;
  /** Length of each fade in milliseconds. */
  duration: number;
  style?: TextProps['style'];
};
