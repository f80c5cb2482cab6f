import type { FavouriteCartItem } from '@zor/common/domain/types/favourite';
import type { MenuListEntry, MenuListSection } from '@zor/common/domain/types/menuList';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { goBack, resetNavigationToDashboard } from '../../../navigation/navigate';
import { OrderSetupHeaderContainer } from '../../orderSetup';
import { SurchargesContainer } from '../cartBar/Surcharges';
import { ViewCartContainer } from '../cartBar/ViewCartContainer';
import type { MenuRecord } from '../menuRecord';
import { DISCLAIMER_HEIGHT, NutritionalInfoDisclaimer } from '../tiles/NutritionalInfoDisclaimer';
import { CombinedCategoryPicker } from './CombinedCategoryPicker';
import { MenuSectionList } from './MenuSectionList';
import { TabMenu } from './TabMenu';
import { useMenuScroll } from './useMenuScroll';

/** Time for a menu that has just opened to be laid out. */
const OPENING_MS = 500;

export interface MenuProps {
  menuListData: MenuListSection[];
  featuredItems: MenuRecord[];
  setActiveTab: (title: string) => void;
  /** Id of the section to scroll to. */
  branchSection?: string;
  onClearBranchState: () => void;
  /** The favourites stand in their place, so the list no longer shifts. */
  isFavouriteMenuAvailable: boolean;
  favouriteCartItems: FavouriteCartItem[];
  viewMoreFavourites: boolean;
  toggleViewMoreFavourites: () => void;
  showNutritionInfo: boolean;
  showSurcharges: boolean;
  onMenuItemTapped: (entry: MenuListEntry, categoryId?: number) => void;
  onFeaturedItemPress: (item: MenuRecord) => void;
  /** Shown while there is no menu. */
  children?: ReactNode;
}

/** Header and tabs with the menu below them, or with what stands in for it while there is none. */
export function Menu({
  menuListData,
  setActiveTab,
  branchSection,
  onClearBranchState,
  isFavouriteMenuAvailable,
  showNutritionInfo,
  showSurcharges,
  onMenuItemTapped,
  children,
  ...list
}: MenuProps) {
  const hasMenu = menuListData.length > 0;
  const coveredTop = showNutritionInfo ? DISCLAIMER_HEIGHT : 0;
  const { scrollTo, scrollLater, listProps } = useMenuScroll(
    menuListData,
    coveredTop,
    setActiveTab,
    onClearBranchState,
  );
  const [group, setGroup] = useState<MenuListEntry>();

  useEffect(() => {
    const section = menuListData.find(({ id }) => id === Number(branchSection));
    if (!section || !isFavouriteMenuAvailable) return;
    scrollLater({ sectionId: section.id, itemIndex: 1 }, OPENING_MS);
    onClearBranchState();
  }, [branchSection, menuListData, isFavouriteMenuAvailable, scrollLater, onClearBranchState]);

  const onEntryPress = useCallback(
    (entry: MenuListEntry) => (entry.combinedCategory ? setGroup(entry) : onMenuItemTapped(entry)),
    [onMenuItemTapped],
  );
  const tabNames = useMemo(() => menuListData.map(({ title }) => title), [menuListData]);
  const scrollToSelectedMenuSection = useCallback(
    (position: number) => {
      onClearBranchState();
      scrollTo({ sectionId: menuListData[position].id, itemIndex: 0 });
    },
    [menuListData, scrollTo, onClearBranchState],
  );

  return (
    <View style={styles.page}>
      <Header
        title={t('OrderManagement:menuTitle')}
        leftComponent={hasMenu && <BackButton testID="goBackButton" onPress={goBack} />}
        rightComponent={
          <IconButton
            iconImage={hasMenu ? icons.icon_home : icons.icon_close}
            withShadow={false}
            testID="CloseMenuButton"
            onPress={resetNavigationToDashboard}
          />
        }
        bottomView={
          <>
            <OrderSetupHeaderContainer confirmNavigatesTo="Menu" />
            {hasMenu && (
              <TabMenu
                tabNames={tabNames}
                scrollToSelectedMenuSection={scrollToSelectedMenuSection}
              />
            )}
          </>
        }
      />
      {hasMenu ? (
        <>
          <SurchargesContainer showSurcharges={showSurcharges} />
          <View style={styles.page}>
            {showNutritionInfo && <NutritionalInfoDisclaimer />}
            <MenuSectionList
              {...list}
              menuListData={menuListData}
              coveredTop={coveredTop}
              scrolling={listProps}
              onEntryPress={onEntryPress}
            />
          </View>
          <CombinedCategoryPicker
            entry={group}
            onSelect={onMenuItemTapped}
            onClose={() => setGroup(undefined)}
          />
          <ViewCartContainer />
        </>
      ) : (
        // The header stays in reach: another restaurant or time may have a menu.
        <View style={styles.page}>{children}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
