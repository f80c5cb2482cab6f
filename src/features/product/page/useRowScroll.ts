import { STICKY_HEADER_DISPLAY_VALUE } from '@zor/common/domain/product/constants';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** New rows have to be laid out before the page can scroll to them. */
const LAYOUT_MS = 100;

export interface RowError {
  /** The row to show; none once it has been shown. */
  errorIndex?: number;
  clearErrorIndex?: () => void;
}

export interface ProductPageHandle {
  /** Does nothing without such a row. */
  scrollToRow: (index: number) => void;
}

/** Brings rows into view, clear of the sticky header: when asked to, and when new ones appear. */
export function useRowScroll(
  handle: Ref<ProductPageHandle> | undefined,
  rowCount: number,
  followsNewRows: boolean,
  { errorIndex, clearErrorIndex }: RowError,
) {
  const list = useRef<ScrollView>(null);
  const tops = useRef<number[]>([]);
  const scrollToRow = (index: number) => {
    if (index >= rowCount || tops.current[index] === undefined) return;
    const y = Math.max(0, tops.current[index] - STICKY_HEADER_DISPLAY_VALUE);
    list.current?.scrollTo({ y, animated: true });
  };
  useImperativeHandle(handle, () => ({ scrollToRow }));

  const previousCount = useRef(rowCount);
  const showRow = useEffectEvent(scrollToRow);
  useEffect(() => {
    const firstNew = previousCount.current;
    previousCount.current = rowCount;
    if (!followsNewRows || firstNew === 0 || rowCount <= firstNew) return;
    const timer = setTimeout(() => showRow(firstNew), LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [rowCount, followsNewRows]);

  useEffect(() => {
    if (errorIndex === undefined) return;
    showRow(errorIndex);
    clearErrorIndex?.();
  }, [errorIndex, clearErrorIndex]);

  const noteRow =
    (index: number) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      tops.current[index] = nativeEvent.layout.y;
    };
  return { list, noteRow };
}
