import { screen, waitFor } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { store } from '@zor/common/data/store/store';
import { EditMode } from '@zor/common/domain/product/constants';
import { recorder } from '@zor/common/platform/recorder';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { startLocalBackEnd } from '../../../test/localBackEnd';
import { startApp } from '../../../test/phone/startApp';
import { placedOrder } from '../../../test/placedOrder';
import { categoryOf, sampleCart } from '../../../test/sampleCart';
import { findCommonSection } from '../../features/menu/menuRecord';
import { goBack, navigate } from '../../navigation/navigate';
import { screens } from '../stack/screens';

startLocalBackEnd();

type Drawn = ReactTestRendererJSON | string;

/** Phones end the app for a text that stands in a plain view; browsers show it. */
const strayTexts = (drawn: Drawn | Drawn[] | null, parent = ''): string[] => {
  if (Array.isArray(drawn)) return drawn.flatMap((each) => strayTexts(each, parent));
  if (typeof drawn === 'string') return parent.includes('Text') ? [] : [drawn];
  return strayTexts(drawn?.children ?? [], drawn?.type);
};

/** The parameters of the routes that need some. */
const routeParams = (): Partial<Record<keyof typeof screens, object>> => {
  const { store: restaurants, menu, loyalty } = store.getState();
  const product = (id: number) => {
    const category = categoryOf(menu.menuStructure!, id);
    const commonSection = findCommonSection(category, menu.menuStructure!);
    const editMode = EditMode.ADD_CART_ITEM;
    return { category, multiPart: category, product: category, commonSection, editMode };
  };
  return {
    RestaurantDetails: { store: restaurants.selectedStore },
    OrderSetup: { confirmNavigatesTo: 'Menu' },
    Barcode: { source: 'Home' },
    LoadingScreen: { loading: true },
    Rewards: loyalty.rewards[0],
    CustomizableProduct: product(2002),
    VUVIProduct: product(2301),
    TacoProduct: product(2202),
    ProductBundle: product(2231),
    SimpleCustomisableProduct: product(2504),
    NonCustomisableProduct: product(2504),
  };
};

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

it('draws every screen', async () => {
  const error = jest.spyOn(console, 'error').mockReturnValue();
  await startApp();
  await waitFor(() => expect(store.getState().store.stores).not.toEqual([]));

  const { dispatch, getState } = store;
  dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1', deviceId: '' }));
  dispatch(storeActions.selectStoreById({ storeId: 12 }));
  dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId: 12, basketValue: 0 }));
  await waitFor(() => expect(getState().menu.menuStructure).toBeTruthy());
  await waitFor(() => expect(getState().loyalty.rewards).not.toEqual([]));
  const cartItems = Object.values(sampleCart(getState().menu.menuStructure!));
  dispatch(cartActions.addItemToCart({ cartItems }));
  dispatch(CheckoutAction.setPaymentResponse(placedOrder('1')));

  const params = routeParams();
  for (const name of Object.keys(screens) as (keyof typeof screens)[]) {
    error.mockClear();
    recorder.clear();
    navigate(name, params[name] as never);
    await pause(100);
    const reports = recorder.calls('monitoring').flatMap(({ values }) => values.map(String));
    expect({
      name,
      errors: error.mock.calls.flat(),
      failures: reports.filter((report) => report.startsWith('A screen failed')),
      strayTexts: strayTexts(screen.toJSON()),
    }).toEqual({ name, errors: [], failures: [], strayTexts: [] });
    goBack();
  }
});
