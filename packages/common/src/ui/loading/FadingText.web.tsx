/*
 * Keeps the current text and the one before it, so that one can slide out to the right while the
 * other comes in from the left. Each element is keyed by its text: the one that came in is the
 * same one that later leaves.
 */
import { useLayoutEffect, useRef, useState } from 'react';

import { AppText } from '../text/AppText';
import type { FadingTextProps } from './fadingTextProps';

const left = { opacity: 0, transform: 'translateX(-25px)' };
const middle = { opacity: 1, transform: 'none' };
const right = { opacity: 0, transform: 'translateX(25px)' };

const Fading = ({ text, duration, style, leaves }: FadingTextProps & { leaves: boolean }) => {
  const element = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const way = leaves ? [middle, right] : [left, middle];
    // `forwards` holds the last frame; without it a text that has left would reappear, as it stays
    // mounted until the next change.
    element.current?.animate(way, { duration, fill: 'forwards' });
  }, [leaves, duration]);
  return (
    <div
      ref={element}
      aria-hidden={leaves}
      style={leaves ? { position: 'absolute', inset: 0 } : {}}
    >
      <AppText style={style}>{text}</AppText>
    </div>
  );
};

/** Moved by the browser: the phones' animation library would double what it loads first. */
export const FadingText = (props: FadingTextProps) => {
  const [texts, setTexts] = useState([props.text]);
  const current = texts[texts.length - 1];
  // Set while rendering, so React starts over before it paints. From ["A", "B"] a new "C" makes
  // ["B", "C"], and "A" is unmounted.
  if (current !== props.text) setTexts([current, props.text]);
  return texts.map((text) => (
    <Fading key={text} {...props} text={text} leaves={text !== props.text} />
  ));
};
