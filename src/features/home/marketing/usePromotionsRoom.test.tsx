/*
 * Checks on a fake clock that a stored promotion count reserves room at first and is given up when
 * no promotions come.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getValueFromAsyncStorage, saveValueInAsyncStorage } from '@zor/common/platform/storage';

import { usePromotionsRoom } from './usePromotionsRoom';

jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

it('keeps the room of the last visit, but not for ever', async () => {
  jest.useFakeTimers();
  await saveValueInAsyncStorage('promotionCount', '2');
  const { result } = renderHook(() => usePromotionsRoom(0, false));
  await act(() => jest.advanceTimersByTimeAsync(10));
  expect(result.current).toBe(2);
  // Nothing arrives in these ten seconds, so the 2 falls to 0, and 0 is stored for the next visit.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current).toBe(0);
  expect(await getValueFromAsyncStorage('promotionCount')).toBe('0');
});
