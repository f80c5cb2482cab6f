import { useEffect, useLayoutEffect, useReducer, useRef } from 'react';
import { StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';

/** Letters may stand out of a tight line; less than this is no further line. */
const OVERHANG = 8;

/** Browsers round the widths of boxes, but cut a text that is too wide by a fraction. */
const fractionalScale = (element: HTMLElement) => {
  const letters = document.createRange();
  letters.selectNodeContents(element);
  const room = element.getBoundingClientRect().width;
  const { width } = letters.getBoundingClientRect();
  return width > room + 0.05 ? room / width : 1;
};

/** How much smaller the letters must become: 1 where the text fits already. */
const fittingScale = (element: HTMLElement) => {
  const { scrollWidth, clientWidth, scrollHeight, clientHeight } = element;
  return scrollWidth <= clientWidth && scrollHeight <= clientHeight + OVERHANG
    ? fractionalScale(element)
    : // Smaller letters also break into fewer lines, so a little less helps already.
      Math.min(clientWidth / scrollWidth, (clientHeight / scrollHeight) ** 0.25);
};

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
  const isShrunk = useRef(false);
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
    const smallest = fontSize * minimumFontScale;
    let size = fontSize;
    // Each size that is set costs a layout of the page, and a long list has many texts.
    if (isShrunk.current) element.style.fontSize = `${size}px`;
    let scale = fittingScale(element);
    while (scale < 1 && size > smallest) {
      size = Math.max(smallest, Math.min(size - 1, Math.floor(size * scale)));
      element.style.fontSize = `${size}px`;
      scale = fittingScale(element);
    }
    isShrunk.current = size < fontSize;
  });
  return <Text ref={text} {...props} />;
};
