import { act, renderHook } from '@testing-library/react-native';
import { guestActions } from '@zor/common/data/guest/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { CollectionType } from '@zor/common/domain/order/constants';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { screenStore } from '../../../../test/screenStore';
import { useCheckoutStep } from './useCheckoutStep';

it('lets a guest pay for a delivery only with a contact', () => {
  const { store } = screenStore();
  const orderCollectionType = CollectionType.DELIVERY;
  store.dispatch(orderActions.setupOrder({ orderCollectionType, orderASAP: true }));
  const { result } = renderHook(() => useCheckoutStep({ current: null }), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  act(() => result.current.show());
  const isReadyToPay = () => {
    let isReady: boolean | undefined;
    act(() => void (isReady = result.current.isReadyToPay()));
    return isReady;
  };
  expect(isReadyToPay()).toBe(false);

  const bo = {
    firstName: 'Bo',
    lastName: 'Ray',
    email: 'bo@example.com',
    phoneNumber: '0491570156',
  };
  act(() => void store.dispatch(guestActions.updateGuestDetails(bo)));
  expect(isReadyToPay()).toBe(true);
});
