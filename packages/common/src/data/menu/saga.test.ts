import { buildServer } from '../../../../../server/src';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { RuntimeConfig } from '../../platform/config';
import { dashboardActions } from '../dashboard/slice';
import { promoActions } from '../promo/slice';
import { orderTimeSlotsSelector } from '../restaurant/selectors';
import { storeActions } from '../restaurant/slice';
import type { RootState } from '../store/rootReducer';
import { createAppStore } from '../store/store';
import { askForLinkedMenu } from './linkedMenu';
import { MenuActions } from './slice';

const backEnd = buildServer();

beforeAll(async () => {
  RuntimeConfig.api.host = `${await backEnd.listen(0)}/prod`;
});
afterAll(() => backEnd.close());

const newStore = () => {
  const store = createAppStore();
  const until = (holds: (state: RootState) => unknown) =>
    new Promise<RootState>((resolve) => {
      const look = () => {
        if (holds(store.getState())) resolve(store.getState());
      };
      store.subscribe(look);
      look();
    });
  return { ...store, until };
};

const restaurantsLoaded = async () => {
  const store = newStore();
  store.dispatch(storeActions.getStores());
  await store.until(({ store: { stores } }) => stores.length > 0);
  return store;
};

it('leads from the choice of a restaurant to its menu and times', async () => {
  const store = await restaurantsLoaded();
  store.dispatch(storeActions.selectStoreById({ storeId: '12' }));
  store.dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId: 12, basketValue: 0 }));
  const state = await store.until(
    ({ menu, analytics, store: { storeOrderTimeSlots } }) =>
      menu.menuStructure && analytics.menuSection && storeOrderTimeSlots.storeAsapTime,
  );
  expect(state.menu).toMatchObject({ posMenuId: 121, loading: false });
  expect(state.menu.activeTab).toBe(state.menu.validMenuSection?.subSections[0].title);
  expect(orderTimeSlotsSelector(state).storeOrderTimes[0].timeSlots.length).toBeGreaterThan(0);
});

it('asks again for a menu that was refused before its link was followed', async () => {
  backEnd.switches.addRule({ path: '/menu/', status: 500 });
  askForLinkedMenu('12');
  await allAnswered();
  const store = await restaurantsLoaded();
  store.dispatch(storeActions.selectStoreById({ storeId: '12' }));
  const { menu } = await store.until(
    ({ menu: { menuStructure, error } }) => menuStructure || error,
  );
  expect(menu.posMenuId).toBe(121);
});

it('takes no menu that a link has asked for another restaurant', async () => {
  askForLinkedMenu('5');
  const store = newStore();
  store.dispatch(MenuActions.getMenuStructure({ storeId: 12 }));
  const { menu } = await store.until(({ menu: { menuStructure } }) => menuStructure);
  expect(menu.posMenuId).toBe(121);
});

it('keeps only the menu asked for last', async () => {
  backEnd.switches.addRule({ method: 'GET', path: 'menu/1/12', delayMs: 100 });
  const store = newStore();
  store.dispatch(MenuActions.getMenuStructure({ storeId: 12 }));
  store.dispatch(MenuActions.getMenuStructure({ storeId: 5, channelId: 4 }));
  await store.until(({ menu }) => menu.menuStructure);
  await allAnswered();
  expect(store.getState().menu.posMenuId).toBe(54);
});

it('keeps the menu that it has while that is fetched again, whatever comes of it', async () => {
  const store = newStore();
  store.dispatch(MenuActions.getMenuStructure({ storeId: 12 }));
  const { menu: first } = await store.until(
    ({ menu }) => menu.menuOpenTime.isMenuOpen || menu.menuStructure,
  );
  store.dispatch(MenuActions.setActiveTab('Hot Drinks'));
  backEnd.switches.clearRequests();
  backEnd.switches.addRule({ method: 'GET', path: 'menu/1/12', status: 500, times: 1 });
  const ask = () => store.dispatch(MenuActions.getMenuStructure({ storeId: 12, channelId: 1 }));
  ask();
  await allAnswered();
  const { menu } = store.getState();
  expect(menu).toMatchObject({ loading: false, error: undefined });
  expect(menu.menuStructure).toBe(first.menuStructure);
  ask();
  const { menu: next } = await store.until(
    (state) => state.menu.menuStructure !== first.menuStructure,
  );
  expect(next).toMatchObject({ posMenuId: 121, activeTab: 'Hot Drinks' });
});

it.each([
  ['a link that names no restaurant', '12/../../user', undefined],
  ['an error', 12, { status: 500, body: { heading: 'Sorry' } }],
  ['nonsense', 12, { status: 200, body: '<html>' }],
])('has no menu after %s', async (_, storeId, answer) => {
  if (answer) backEnd.switches.addRule({ method: 'GET', path: 'menu/', ...answer });
  const store = newStore();
  store.dispatch(MenuActions.getMenuStructure({ storeId }));
  const { menu } = await store.until((state) => state.menu.error);
  expect(menu).toMatchObject({ loading: false, menuStructure: undefined });
  expect(menu.error?.heading).toBeTruthy();
});

it('leaves out a restaurant that is half filled, or its tag', async () => {
  const timeZoneInfo = { storeTimeZone: 'Australia/Sydney' };
  const body = [{ id: 1 }, { id: 2, name: 'George St', timeZoneInfo, tags: [{ tag: null }] }];
  backEnd.switches.addRule({ method: 'GET', path: 'store$', status: 200, body });
  const { store } = (await restaurantsLoaded()).getState();
  expect(store.stores).toMatchObject([{ id: 2, tags: [], tradingHours: [] }]);
});

it('keeps lists and configuration when answers make no sense', async () => {
  for (const path of ['config/mobile', 'store/offers', 'store$']) {
    backEnd.switches.addRule({ method: 'GET', path, status: 200, body: 'busy' });
  }
  const store = newStore();
  store.dispatch(dashboardActions.getMobileAppConfig());
  store.dispatch(promoActions.getStoreOffers());
  store.dispatch(storeActions.getStores());
  const state = await store.until(
    ({ dashboard, error, store: { error: storeError } }) =>
      dashboard.getMobileAppConfigError && error.heading && storeError,
  );
  expect(state.promo.storeOffers).toEqual([]);
  expect(state.store).toMatchObject({ stores: [], getStoresLoading: false });
});
