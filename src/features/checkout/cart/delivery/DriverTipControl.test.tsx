/*
 * Checks the handle that applies a typed tip without the field losing focus first.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { type ApplyTypedTip, DriverTipControl } from './DriverTipControl';

it('takes a tip that was typed but never confirmed once the order is to be paid', () => {
  const applyTyped = createRef<ApplyTypedTip>();
  const onValueChange = jest.fn();
  render(<DriverTipControl ref={applyTyped} basketValue={30} onValueChange={onValueChange} />);
  applyTyped.current?.();
  // The single call is the suggestion on mounting, 10% of 30. Applying while a percentage is
  // selected adds no second call.
  expect(onValueChange.mock.calls).toEqual([[3]]);
  fireEvent.press(screen.getByText('Custom'));
  fireEvent.changeText(screen.getByLabelText('Custom'), '7');
  applyTyped.current?.();
  expect(onValueChange).toHaveBeenLastCalledWith(7);
});
