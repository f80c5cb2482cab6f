import { useFocusEffect } from '@react-navigation/native';
import { favouriteActions } from '@zor/common/data/favourite/slice';
import { updateFavouriteToState } from '@zor/common/data/favourite/updateFavouriteToState';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { FavouriteCartItem } from '@zor/common/domain/types/favourite';
import { t } from '@zor/common/texts';
import { Carousel } from '@zor/common/ui/carousel/Carousel';
import { Pagination } from '@zor/common/ui/carousel/Pagination';
import { SectionHeader } from '@zor/common/ui/content/SectionHeader';
import { Spacing } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import { FavouriteCardContainer } from '../../menu/favourites/FavouriteCardContainer';

export function FavouritesCarousel({
  favouriteCartItems,
}: {
  favouriteCartItems: FavouriteCartItem[];
}) {
  const [activeIndex, setActiveIndex] = useState(0);
  if (!favouriteCartItems.length) return null;
  return (
    <>
      <Carousel
        slides={favouriteCartItems}
        height={CAROUSEL_SIZES.STANDARD + Spacing.ExtraLight}
        setCurrentSlide={setActiveIndex}
        renderSlide={(favourite) => (
          <FavouriteCardContainer
            key={favourite.favouriteId}
            favouriteCartItem={favourite}
            source="Home"
            numberOfExtras={2}
          />
        )}
      />
      <Pagination
        length={favouriteCartItems.length}
        activeIndex={activeIndex}
        style={{ marginTop: Spacing.Light }}
      />
    </>
  );
}

/** A member's favourites, as they can be ordered from the menu in force. */
export function FavouritesSection() {
  const store = useAppStore();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const menu = useAppSelector((state) => state.menu.menuStructure);
  const { favourites, favouriteCartItems } = useAppSelector((state) => state.favourite);

  const isMissing = isSignedIn && !favourites.length;
  useFocusEffect(
    useCallback(() => {
      if (isMissing) store.dispatch(favouriteActions.getFavourite());
    }, [store, isMissing]),
  );
  useFocusEffect(
    useCallback(() => {
      if (!menu || !isSignedIn || !favourites.length) return;
      updateFavouriteToState(store, menu, isSignedIn, true, favourites);
    }, [store, menu, isSignedIn, favourites]),
  );

  if (!favourites.length || !favouriteCartItems.length) return null;
  return (
    <View>
      <SectionHeader
        title={t('Favourite:title')}
        link={t('Favourite:viewAll')}
        onLinkPress={() => navigate('Menu')}
      />
      <FavouritesCarousel favouriteCartItems={favouriteCartItems} />
    </View>
  );
}
