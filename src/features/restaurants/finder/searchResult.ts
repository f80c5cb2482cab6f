/*
 * Merges both kinds of search hit into one list and keeps the order within each kind. The `type`
 * beside each `data` tells a reader which shape it has, so checking it narrows the item to a
 * restaurant or a place.
 */
import type { StoreSearchResult } from '@zor/common/data/restaurant/slice';
import { ResultListItemType } from '@zor/common/domain/restaurant/constants';
import type { PlacePrediction, StoreRecord } from '@zor/common/domain/types/restaurant';

export type ResultListItem =
  | { type: typeof ResultListItemType.FUZZY_SEARCH; data: StoreRecord }
  | { type: typeof ResultListItemType.GOOGLE_PLACE; data: PlacePrediction };

/** Restaurants come before places. */
export const getSearchResult = ({
  fuzzySearchResult,
  goolePlaceSearchResult,
}: StoreSearchResult): ResultListItem[] => [
  ...fuzzySearchResult.map((data) => ({ type: ResultListItemType.FUZZY_SEARCH, data })),
  ...goolePlaceSearchResult.map((data) => ({ type: ResultListItemType.GOOGLE_PLACE, data })),
];
