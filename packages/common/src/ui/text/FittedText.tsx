import { useEffect, useLayoutEffect, useReducer, useRef } from 'react';
import { StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';

import { fitText } from './fitTexts';

/** To measure a covered page would have it laid out, if it has boxes at all. */
const isHidden = (element: HTMLElement) =>
  !(element.checkVisibility?.() ?? element.getClientRects().length);

const whenShown = (element: HTMLElement, callback: () => void) => {
  const observer = new ResizeObserver(() => !isHidden(element) && callback());
  observer.observe(element);
  return () => observer.disconnect();
};

/** Browsers don't make letters smaller until a text fits in its lines, as phones do. */
export const FittedText = ({ minimumFontScale = 0.5, ...props }: TextProps) => {
  const text = useRef<Text>(null);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  useWindowDimensions();
  useEffect(() => {
    // Texts show before their font is there, and its letters have another width.
    document.fonts.addEventListener('loadingdone', drawAgain);
    return () => document.fonts.removeEventListener('loadingdone', drawAgain);
  }, []);
  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    if (isHidden(element)) return whenShown(element, drawAgain);
    fitText({ element, size: fontSize, smallest: fontSize * minimumFontScale });
  });
  return <Text ref={text} {...props} />;
};
