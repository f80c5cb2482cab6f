import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { CalculateMenuSectionEnabledByOrderTime } from '../../domain/menu/menuHours';
import { mergeMenuSection } from '../../domain/menu/mergeMenuSection';
import { getMenuChannelId } from '../../domain/order/constants';
import { getMenuTimePeriodsForDay } from '../../domain/restaurant/openingHours';
import { AnalyticsAction } from '../analytics/slice';
import { buildErrorResponse } from '../error/buildErrorResponse';
import { handleFavouriteUpdateToState } from '../favourite/saga';
import { watchLatest } from '../store/safeWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import { takeMenu } from './linkedMenu';
import { isMenuHeld, MenuActions, type MenuRequest } from './slice';

export function* handleGetMenu({ payload }: PayloadAction<MenuRequest>) {
  const { storeId, channelId } = payload;
  const held = yield* select(stateSelector(StateEnum.menu));
  const isRefresh = isMenuHeld(held, payload);
  try {
    const menuStructure = yield* call(takeMenu, storeId, channelId);
    const { sections, posMenuId } = menuStructure;
    const zone = menuStructure.store.timeZoneInfo.storeTimeZone;

    const inForce = CalculateMenuSectionEnabledByOrderTime(sections, Date.now(), zone);
    const merged = mergeMenuSection(inForce, sections);
    const firstTab = inForce.length > 0 ? sections[inForce[0]].subSections[0].title : '';
    if (merged) yield* put(MenuActions.setValidMenuSection(merged));
    yield* put(
      MenuActions.getMenuStructureSuccess({
        menuStructure,
        menuSectionEnabled: inForce,
        activeTab: (isRefresh && held.activeTab) || firstTab,
        posMenuId,
        channelId: channelId ?? getMenuChannelId(),
        loadedAt: Date.now(),
      }),
    );

    yield* call(handleFavouriteUpdateToState);
    yield* put(MenuActions.setMenuOpenTime(getMenuTimePeriodsForDay(sections, zone)));
    yield* put(AnalyticsAction.setMenuSection(merged));
  } catch (failure) {
    // An old menu is better than none: the order brings today's prices.
    if (!isRefresh) yield* put(MenuActions.error(buildErrorResponse(failure)));
  }
}

export const watchGetMenu = watchLatest(MenuActions.getMenuStructure, handleGetMenu);

export const menuWatchers = [watchGetMenu];
