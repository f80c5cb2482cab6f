/*
 * Drives the menu page through store actions, as the app would, and checks what comes out: drawn
 * headings, store state, opened routes and sent requests. Each test calls start for its own
 * screens, then dispatches menuLoaded when it needs a menu; what is dispatched before that meets a
 * page without one. Dispatches are awaited so that the page has settled before it is read. The
 * cases cover loading and failure, links, scrolling to a section, drawing in batches and the
 * choice within a group.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { branchActions } from '@zor/common/data/branch/slice';
import { favouriteActions } from '@zor/common/data/favourite/slice';
import {
  menuSectionEnabledSelector,
  validMenuSectionSelector,
} from '@zor/common/data/menu/selectors';
import { MenuActions } from '@zor/common/data/menu/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import { menuLoaded, menuStructure, startMenuScreens } from '../../../../test/menuScreens';
import { navigationRef } from '../../../navigation/navigate';
import { MenuContainer } from './MenuContainer';

// A long list goes on drawing by itself.
jest.useFakeTimers();
// The header draws nothing here, so the tests see the menu's own content without it.
jest.mock('../../orderSetup', () => ({ OrderSetupHeaderContainer: () => null }));

const start = () => startMenuScreens({ Menu: MenuContainer });
/**
 * Titles in the order drawn. The query form gives an empty list when no section is drawn, where
 * the get form would throw.
 */
const headings = () =>
  screen.queryAllByLabelText(/^SectionHeading-/).map(({ props }) => props.children);
const { storeId } = menuStructure.store;
const request = MenuActions.getMenuStructure({ storeId, channelId: 1 });
const cannotLoad = "We don't seem to be able to load the menu right now.";

it('shows the menu in force at the order time', async () => {
  const { dispatch, state } = start();
  await dispatch(menuLoaded);
  expect(headings()).toContain('Tacos');
  // Eight in the morning, with the offset written out so that the instant does not depend on the
  // machine's time zone.
  await dispatch(orderActions.updateOrderTime(Date.parse('2027-03-02T08:00:00+10:00')));
  expect(headings()).toEqual(['Breakfast', 'Sides & Snacks', 'Cold Drinks', 'Hot Drinks']);
  expect(menuSectionEnabledSelector(state())).toEqual([0]);
  expect(validMenuSectionSelector(state())).toMatchObject({ title: 'Breakfast' });
});

it('asks for a menu that is missing, and again when the customer wants to', async () => {
  const { dispatch, sent } = start();
  expect(sent(MenuActions.getMenuStructure)).toEqual([request]);
  // An error without a message, so MenuContainer falls back to its own text.
  await dispatch(MenuActions.error({}));
  expect(screen.getByText(cannotLoad)).toBeTruthy();
  fireEvent.press(screen.getByText('TRY AGAIN'));
  // The second request equals the first: trying again asks for the same restaurant and channel.
  expect(sent(MenuActions.getMenuStructure)).toEqual([request, request]);
  expect(screen.queryByText(cannotLoad)).toBeNull();
});

it('says so when nothing is sold', async () => {
  await start().dispatch({
    ...menuLoaded,
    payload: { ...menuLoaded.payload, menuSectionEnabled: [] },
  });
  expect(screen.getByText(cannotLoad)).toBeTruthy();
});

it('never shows the prices of the restaurant chosen before', async () => {
  const { dispatch } = start();
  await dispatch(menuLoaded);
  // The loaded menu belongs to the former restaurant, so its sections must go as soon as another
  // is chosen, before any answer for restaurant 5 arrives.
  await dispatch(
    storeActions.setStore({ id: 5, name: 'Bondi' } as StoreRecord),
    MenuActions.getMenuStructure({ storeId: 5 }),
  );
  expect(headings()).toEqual([]);
});

describe('a link', () => {
  it.each([
    ['a category', 201, storeId, ['Menu', 'CustomizableProduct']],
    ['a category of a group', 245, storeId, ['Menu', 'SimpleCustomisableProduct']],
    ['a bundle', 2102, storeId, ['Menu', 'ProductBundle']],
    ['something that is not sold now', 999, storeId, ['Menu']],
    ['a dish of another restaurant', 201, 5, ['Menu']],
  ])('to %s', async (_, categoryId, linkedId, opened) => {
    const { dispatch, routes, state } = start();
    // The link comes before the menu. useMenuLinks waits until there are sections, so nothing
    // opens yet; the id is a string here, which the hook turns into a number to compare.
    await dispatch(branchActions.setBranchState({ categoryId, storeId: `${linkedId}` }));
    expect(routes()).toEqual(['Menu']);
    await dispatch(menuLoaded);
    // The record is opened from a timer, so the route changes a little after the menu is there.
    await waitFor(() => expect(routes()).toEqual(opened));
    // A link that was carried out is cleared. One that finds no record, or names another
    // restaurant, opens nothing and keeps its categoryId.
    expect(state().branch.categoryId).toBe(opened.length > 1 ? undefined : categoryId);
  });
});

it('scrolls to the hot drinks when a reward asks for them', async () => {
  const { dispatch, state } = start();
  await dispatch(menuLoaded, MenuActions.needScrollToHotDrinks(true));
  // The favourites could still push everything down.
  expect(state().branch.section).toBe('17');
  // Even a failure settles the favourites: their height is then known and the waiting scroll can
  // go ahead.
  await dispatch(favouriteActions.setFavouriteCartItemsAndMenuError());
  await waitFor(() => expect(state().menu.activeTab).toBe('Hot Drinks'));
  expect(state().menu.needScrollToHotDrinks).toBe(false);
  expect(state().branch.section).toBeUndefined();

  // The menu outlives the session, and its favourites are not mapped again.
  await dispatch(authActions.unsetToken(), MenuActions.setActiveTab('Tacos'));
  await dispatch(branchActions.setBranchState({ section: '17' }));
  await waitFor(() => expect(state().menu.activeTab).toBe('Hot Drinks'));
});

it('goes on drawing a long list once no other page covers it', async () => {
  const { dispatch } = start();
  // Covering the menu stops its focus effect, so only the first rows are drawn until goBack gives
  // it the focus again.
  await act(async () => navigationRef.navigate('Upsell'));
  await dispatch(menuLoaded);
  expect(headings()).not.toContain('Hot Drinks');
  await act(async () => navigationRef.goBack());
  expect(headings()).toContain('Hot Drinks');
});

it('lets the customer choose from a group', async () => {
  const { dispatch, routes } = start();
  await dispatch(menuLoaded);
  const pressTile = (name: string) =>
    act(async () => void fireEvent.press(screen.getByLabelText(`MenuHeading-${name}`)));
  // A group has no single record to open, so the first press stays on the menu and offers its
  // categories.
  await pressTile('Salsas & Dips');
  expect(routes()).toEqual(['Menu']);
  await pressTile('Queso');
  expect(routes()).toEqual(['Menu', 'SimpleCustomisableProduct']);
});
