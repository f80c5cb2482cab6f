/*
 * Lists what a search has found, restaurants first and then places, in one scrolling list. Both
 * kinds are merged into one tagged list, and the tag decides the row's look as well as what a tap
 * does. A tap fills the search field with the chosen name, reports the choice and closes the
 * search. An empty result leaves an empty list.
 */
import type { StoreSearchResult } from '@zor/common/data/restaurant/slice';
import { ResultListItemType } from '@zor/common/domain/restaurant/constants';
import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import { getAddress } from '@zor/common/domain/restaurant/places';
import type { PlacePrediction, StoreRecord } from '@zor/common/domain/types/restaurant';
import { images } from '@zor/common/ui/artwork/images';
import { useKeyboardHeight } from '@zor/common/ui/modal/useKeyboardHeight';
import { StoreStatus } from '@zor/common/ui/restaurant/StoreStatus';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { appIcons } from '../../../assets/icons';
import { ResultRow } from './ResultRow';

interface StoreResultProps {
  /**
   * Holds the two result lists apart; they are joined only for display.
   */
  searchResult: StoreSearchResult;
  onSelectedStore: (store: StoreRecord) => void;
  onSelectedRegion: (place: PlacePrediction) => void;
  setSearchText: (text: string) => void;
  setFocused: (isFocused: boolean) => void;
}

/**
 * Tagged by `type`, so a check of it tells TypeScript which kind of record `data` is. A new kind
 * of result needs a branch in `choose` and in the rows below.
 */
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

export function StoreResult({
  searchResult,
  onSelectedStore,
  onSelectedRegion,
  setSearchText,
  setFocused,
}: StoreResultProps) {
  // Zero while the keyboard is down, and then the safe area's inset is used. The two are not added
  // up: a keyboard of 300 with an inset of 34 gives a padding of 300.
  const keyboardHeight = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();
  const results = getSearchResult(searchResult);

  // Taking `type` and `data` apart in the parameter keeps them linked, so the check below narrows
  // `data` without a cast.
  const choose = ({ type, data }: ResultListItem) => {
    // Sets the text directly, without the handleStoreSearch call that typing makes, so the name is
    // not sent off as a new search from here.
    setSearchText(data.name);
    if (type === ResultListItemType.FUZZY_SEARCH) onSelectedStore(data);
    else onSelectedRegion(data);
    // Ends the focus for both kinds. For a place this brings back the list or the map; for a
    // restaurant it also means that the results are gone when the customer returns.
    setFocused(false);
  };

  return (
    <ScrollView
      // A tap reaches the row while the keyboard is up.
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={{ paddingBottom: keyboardHeight || bottom }}
      {...testId('SearchResultListView')}
    >
      {results.map((item) => {
        // Made per row, so that `choose` gets the item with its tag and not just the record.
        const onPress = () => choose(item);
        return item.type === ResultListItemType.FUZZY_SEARCH ? (
          <ResultRow
            key={item.data.id}
            icon={images.zor_icon}
            name={item.data.name}
            distance={item.data.distanceText}
            onPress={onPress}
            testId={`StoreResult${item.data.name}`}
          >
            <AppText style={Typography.bodyTwo}>{getAddress(item.data)}</AppText>
            <StoreStatus {...openStatusOf(item.data)} />
          </ResultRow>
        ) : (
          <ResultRow
            key={item.data.placeId}
            icon={appIcons.generic_location_icon}
            name={item.data.name}
            onPress={onPress}
            testId={`PlaceResult${item.data.name}`}
          >
            <AppText style={Typography.captionTwo}>{item.data.address}</AppText>
          </ResultRow>
        );
      })}
    </ScrollView>
  );
}

/**
 * Fills the space below the search bar, which lets long results scroll inside it.
 */
const styles = StyleSheet.create({ list: { flex: 1 } });
