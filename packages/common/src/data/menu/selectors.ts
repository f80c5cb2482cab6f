import { createSelector } from '@reduxjs/toolkit';
import { CalculateMenuSectionEnabledByOrderTime } from '../../domain/menu/menuHours';
import { mergeMenuSection } from '../../domain/menu/mergeMenuSection';
import type { RootState } from '../store/rootReducer';
import { isSameList } from './slice';

type State = Pick<RootState, 'menu' | 'order'>;

const menuStructureSelector = ({ menu }: State) => menu.menuStructure;

/**
 * Positions of the menus in force at the order time; without one, of those in force when the menu was
 * loaded. An equal list stays the same: the order time moves on every minute.
 */
export const menuSectionEnabledSelector = createSelector(
  menuStructureSelector,
  ({ order }: State) => order.orderTime,
  ({ menu }: State) => menu.menuSectionEnabled,
  (menu, orderTime, loaded) => {
    if (!menu || !orderTime) return loaded;
    const zone = menu.store.timeZoneInfo.storeTimeZone;
    return CalculateMenuSectionEnabledByOrderTime(menu.sections, orderTime, zone);
  },
  {
    memoizeOptions: {
      resultEqualityCheck: (one?: number[], other?: number[]) =>
        one === other || (!!one && isSameList(one, other)),
    },
  },
);

/** Those menus as one. */
export const validMenuSectionSelector = createSelector(
  menuStructureSelector,
  menuSectionEnabledSelector,
  (menu, positions) => menu && positions && mergeMenuSection(positions, menu.sections),
);
