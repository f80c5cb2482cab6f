import { STICKY_HEADER_DISPLAY_VALUE } from '@zor/common/domain/product/constants';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** New rows have to be laid out before the page can scroll to them. */
export const LAYOUT_MS = 100;

const HEADER = '';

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
  rowIds: string[],
  followsNewRows: boolean,
  { errorIndex, clearErrorIndex }: RowError,
) {
  const list = useRef<ScrollView>(null);
  /** By the rows' ids. Browsers tell when one changes its height, not when it moves. */
  const heights = useRef<Record<string, number | undefined>>({});
  const rowCount = rowIds.length;
  const scrollToRow = (index: number) => {
    if (index >= rowCount) return;
    const above = [HEADER, ...rowIds.slice(0, index)].map((id) => heights.current[id]);
    if (above.includes(undefined)) return;
    const top = above.reduce<number>((sum, height = 0) => sum + height, 0);
    const y = Math.max(0, top - STICKY_HEADER_DISPLAY_VALUE);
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

  const noteHeight =
    (id = HEADER) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // In browsers nothing has a size on a page that the next one covers.
      if (layout.width) heights.current[id] = layout.height;
    };
  return { list, noteHeight };
}
