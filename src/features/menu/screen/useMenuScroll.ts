import { useFocusEffect } from '@react-navigation/native';
import type { MenuListEntry, MenuListSection } from '@zor/common/domain/types/menuList';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { SectionList, ViewToken } from 'react-native';

/** Time for the rows that a long scroll reaches to be laid out. */
const LAYOUT_MS = 200;

interface Place {
  sectionId: number;
  /** 0 is the section's heading. */
  itemIndex: number;
}

/** Scrolls to sections, however far down, and tells which one the customer looks at. */
export function useMenuScroll(
  sections: MenuListSection[],
  /** Height of what lies over the top of the list. */
  coveredTop: number,
  setActiveTab: (title: string) => void,
) {
  const list = useRef<SectionList<MenuListEntry, MenuListSection>>(null);
  const latest = useRef({ sections, coveredTop });
  useEffect(() => {
    latest.current = { sections, coveredTop };
  });

  /** Where the app scrolls by itself: the sections on the way must not become active. */
  const destination = useRef<Place>(undefined);
  /** Browsers take the list of a hidden page for scrolled to its top, even when it is back. */
  const isAsLeft = useRef(false);
  useFocusEffect(useCallback(() => () => void (isAsLeft.current = true), []));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrollTo = useCallback(
    (place: Place) => {
      clearTimeout(timer.current);
      const { sections: current } = latest.current;
      const sectionIndex = current.findIndex(({ id }) => id === place.sectionId);
      if (sectionIndex < 0) return;
      destination.current = place;
      setActiveTab(current[sectionIndex].title);
      const viewOffset = latest.current.coveredTop + (place.itemIndex > 0 ? Spacing.Thin : 0);
      list.current?.scrollToLocation({ sectionIndex, itemIndex: place.itemIndex, viewOffset });
    },
    [setActiveTab],
  );

  const scrollLater = useCallback(
    (place: Place, delay: number) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(scrollTo, delay, place);
    },
    [scrollTo],
  );

  /** Only rows that were laid out have a place: go as far as they reach, then on from there. */
  const onScrollToIndexFailed = useCallback(
    ({ highestMeasuredFrameIndex: furthest }: { highestMeasuredFrameIndex: number }) => {
      if (destination.current) scrollLater(destination.current, LAYOUT_MS);
      if (furthest <= 0) return;
      list.current?.scrollToLocation({ sectionIndex: 0, itemIndex: furthest, animated: false });
    },
    [scrollLater],
  );

  const onViewableItemsChanged = useCallback(
    ({ viewableItems: [first] }: { viewableItems: ViewToken[] }) => {
      if (first && !destination.current && !isAsLeft.current) setActiveTab(first.section.title);
    },
    [setActiveTab],
  );

  const letCustomerScroll = useCallback(() => {
    destination.current = undefined;
    isAsLeft.current = false;
    clearTimeout(timer.current);
  }, []);

  // On a small screen the list opens without any row in sight.
  const firstTitle = sections[0]?.title;
  useEffect(() => {
    if (firstTitle && !destination.current) setActiveTab(firstTitle);
  }, [firstTitle, setActiveTab]);

  const listProps = useMemo(
    () => ({
      ref: list,
      onScrollToIndexFailed,
      onViewableItemsChanged,
      onScrollBeginDrag: letCustomerScroll,
      // Browsers report no drag.
      onWheel: letCustomerScroll,
      onPointerDown: letCustomerScroll,
      onKeyDown: letCustomerScroll,
    }),
    [onScrollToIndexFailed, onViewableItemsChanged, letCustomerScroll],
  );
  return { scrollTo, scrollLater, listProps };
}

export type MenuScroll = ReturnType<typeof useMenuScroll>;
