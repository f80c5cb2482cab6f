import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { ENTRANCE_MS, type EnteringViewProps, RISE } from './entrance';

const starts = { fades: { opacity: 0 }, rises: { translate: `0 ${RISE}px` } };

/** Moved by the browser: the phones' animations would load all kinds of lists before the first page. */
export const EnteringView = ({ entrance, ...view }: EnteringViewProps) => {
  const element = useRef<View>(null);
  useLayoutEffect(() => {
    const start = { ...starts[entrance], offset: 0 };
    const options = { duration: ENTRANCE_MS, easing: 'ease-out' };
    (element.current as unknown as HTMLElement).animate([start], options);
  }, [entrance]);
  return <View ref={element} {...view} />;
};
