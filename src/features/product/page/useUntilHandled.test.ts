/*
 * Checks useUntilHandled with a mock step that fails once and then succeeds.
 */
import { renderHook } from '@testing-library/react-native';

import { useUntilHandled } from './useUntilHandled';

it('runs a step again for each new value, until it succeeds', () => {
  const step = jest.fn().mockReturnValueOnce(false).mockReturnValue(true);
  const { rerender } = renderHook(
    ({ value }: { value: number }) => useUntilHandled(step, [value]),
    {
      initialProps: { value: 1 },
    },
  );
  rerender({ value: 1 });
  expect(step).toHaveBeenCalledTimes(1);
  rerender({ value: 2 });
  // The step succeeded for 2, so 3 must not call it a third time.
  rerender({ value: 3 });
  expect(step).toHaveBeenCalledTimes(2);
});
