/*
 * Puts the menu page together from what useMenu returns: the list, the error or empty notice and
 * the loading screens. The notice shows for a failed request as well as for a menu without
 * sections, and its button calls loadMenu again.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { ImageBackground, ScrollView } from 'react-native';

import { FavouriteErrorToast } from '../favourites/FavouriteErrorToast';
import { Menu } from './Menu';
import { OrderUpdatedNotice } from './OrderUpdatedNotice';
import { useMenu } from './useMenu';

/** The menu of the selected restaurant at the order time. */
export function MenuContainer() {
  // A menu that has not arrived does not count as empty. An empty one has no error object, so the
  // heading is left out and the general message is used.
  const { menu, error, isLoading, isEmpty, loadMenu } = useMenu();
  const isChangingFavourite = useAppSelector((state) => state.favourite.isUpdateLoading);
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.container}>
      <Menu {...menu}>
        <ScrollView>
          {(error || isEmpty) && (
            <ErrorView
              heading={error?.heading}
              message={error?.message || t('OrderManagement:menuErrorMessage')}
              onTryAgain={loadMenu}
            />
          )}
        </ScrollView>
        <LoadingScreen loading={isLoading} />
      </Menu>
      <LoadingScreen loading={isChangingFavourite} />
      <FavouriteErrorToast />
      <OrderUpdatedNotice />
    </ImageBackground>
  );
}
