import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';

/** Letters may stand out of a tight line; less than this is no further line. */
const OVERHANG = 8;

const fits = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: HTMLElement) =>
  scrollWidth <= clientWidth && scrollHeight <= clientHeight + OVERHANG;

/** Browsers don't make letters smaller until a text fits in its lines, as phones do. */
export const FittedText = ({ minimumFontScale = 0.5, ...props }: TextProps) => {
  const text = useRef<Text>(null);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};
  useWindowDimensions();
  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    let size = fontSize;
    do element.style.fontSize = `${size}px`;
    while (!fits(element) && --size >= fontSize * minimumFontScale);
  });
  return <Text ref={text} {...props} />;
};
