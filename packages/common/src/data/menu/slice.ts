import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getMenuChannelId } from '../../domain/order/constants';
import type { ApiErrorResponse } from '../../domain/types/error';
import type { MenuSection, MenuStructure } from '../../domain/types/menu';
import type { MenuOpenTime } from '../../domain/types/restaurant';
import { branchActions } from '../branch/slice';

export interface MenuState {
  loading: boolean;
  menuStructure?: MenuStructure;
  /** Positions of the menus in force. */
  menuSectionEnabled?: number[];
  activeTab?: string;
  error?: ApiErrorResponse;
  posMenuId?: number;
  /** Where the loaded menu is sold: at the counter or by delivery. */
  channelId?: number;
  /** When the loaded menu was fetched. */
  loadedAt?: number;
  /** The menus in force, merged into one. */
  validMenuSection?: MenuSection;
  needScrollToHotDrinks: boolean;
  menuOpenTime: MenuOpenTime;
}

export interface MenuRequest {
  /** As given by whoever asks; a link may bring a text. */
  storeId: number | string;
  channelId?: number;
}

type LoadedMenu = Required<
  Pick<MenuState, 'menuStructure' | 'menuSectionEnabled' | 'activeTab' | 'posMenuId'>
> &
  Pick<MenuState, 'channelId' | 'loadedAt'>;

export const initialState: MenuState = {
  loading: false,
  needScrollToHotDrinks: false,
  menuOpenTime: { isMenuOpen: false, willMenuOpenForToday: true, menuTimePeriods: [] },
};

const dropMenu = (state: MenuState) => {
  state.loading = false;
  state.menuStructure = undefined;
  state.channelId = undefined;
  state.menuSectionEnabled = undefined;
  state.validMenuSection = undefined;
  state.menuOpenTime = initialState.menuOpenTime;
};

/** Whether that menu is there already: then it shows while it is fetched again. */
export const isMenuHeld = (
  { menuStructure, channelId: heldChannel }: MenuState,
  { storeId, channelId = getMenuChannelId() }: MenuRequest,
) => String(menuStructure?.store.storeId) === String(storeId) && heldChannel === channelId;

export const isSameList = (one: number[], other: number[] = []) =>
  one.length === other.length && one.every((entry, position) => entry === other[position]);

const menuSlice = createSlice({
  name: 'Menu',
  initialState,
  reducers: {
    getMenuStructure(state, { payload }: PayloadAction<MenuRequest>) {
      state.loading = !isMenuHeld(state, payload);
      state.error = undefined;
    },
    getMenuStructureSuccess: (state, { payload }: PayloadAction<LoadedMenu>) => ({
      ...state,
      ...payload,
      loading: false,
      error: undefined,
    }),
    setMenuSectionEnabled(state, { payload }: PayloadAction<number[]>) {
      // An equal list must not wake the readers.
      if (!state.menuSectionEnabled || !isSameList(payload, state.menuSectionEnabled)) {
        state.menuSectionEnabled = payload;
      }
    },
    setActiveTab(state, { payload }: PayloadAction<string>) {
      state.activeTab = payload;
    },
    setValidMenuSection(state, { payload }: PayloadAction<MenuSection | undefined>) {
      state.validMenuSection = payload;
    },
    setMenuOpenTime(state, { payload }: PayloadAction<MenuOpenTime>) {
      state.menuOpenTime = payload;
    },
    needScrollToHotDrinks(state, { payload }: PayloadAction<boolean>) {
      state.needScrollToHotDrinks = payload;
    },
    loading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload;
    },
    error(state, { payload }: PayloadAction<ApiErrorResponse>) {
      dropMenu(state);
      state.error = payload;
    },
    resetMenuStructure(state) {
      dropMenu(state);
      state.error = undefined;
      state.posMenuId = undefined;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(branchActions.giveUpWishes, (state) => {
      state.needScrollToHotDrinks = false;
    }),
});

export const MenuActions = menuSlice.actions;
export const menuReducer = menuSlice.reducer;
