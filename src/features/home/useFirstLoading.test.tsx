import { act, renderHook } from '@testing-library/react-native';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { Provider } from 'react-redux';

import { screenStore } from '../../../test/screenStore';
import { useFirstLoading } from './useFirstLoading';

it('lasts from the first drawing to the first answer, which another page may have had', () => {
  const { store } = screenStore();
  const start = () =>
    renderHook((isLoading: boolean) => useFirstLoading(isLoading), {
      initialProps: false,
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
  const { result, rerender } = start();
  expect(result.current).toBe(true);
  act(() => void store.dispatch(loyaltyActions.getUserLoyalty()));
  const seen = [true, false, true].map((isLoading) => {
    rerender(isLoading);
    return result.current;
  });
  expect(seen).toEqual([true, false, false]);

  act(() => void store.dispatch(loyaltyActions.getUserRewardsSuccess([])));
  const later = start();
  later.rerender(true);
  expect(later.result.current).toBe(false);
});
