import { act, renderHook } from '@testing-library/react-native';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { userActions } from '@zor/common/data/user/slice';
import type { OrderResponse } from '@zor/common/domain/types/order';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { screenStore } from '../../../../../test/screenStore';
import { usePayWarnings } from './usePayWarnings';

it('asks about a wasted reward after the warning of cold food, but not who changes the time', () => {
  const { store } = screenStore();
  const bondi = { id: 5, latitude: '-33.89', longitude: '151.27' } as StoreRecord;
  store.dispatch(storeActions.setStore(bondi));
  store.dispatch(userActions.setLocation({ latitude: -33.8, longitude: 151.27 }));
  store.dispatch(orderActions.setOrderResponse({ basket: { total: -1 } } as OrderResponse));
  const { result } = renderHook(usePayWarnings, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const shown = () => [result.current.freshFood.isVisible, result.current.reward.isVisible];
  act(() => void result.current.warn());
  expect(shown()).toEqual([true, false]);
  act(() => result.current.freshFood.setFreshFoodWarning(false));
  expect(shown()).toEqual([false, true]);
  act(() => result.current.freshFood.onGiveUp());
  expect(shown()).toEqual([false, false]);
});
