/*
 * Renders the buttons and counts how often one shared mock is called. The first table fires a
 * normal press at each variant, the second starts a touch on a button that acts on responder
 * grant, and the last test looks at the price text. Since the mock is shared, each test that
 * counts calls clears it first.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { NavigationButton } from './NavigationButton';
import { PressableOpacity } from './PressableOpacity';
import { PrimaryBlackButton } from './PrimaryBlackButton';
import { PrimaryYellowButton } from './PrimaryYellowButton';
import { SecondaryButton } from './SecondaryButton';
import { TertiaryButton } from './TertiaryButton';

const act = jest.fn();

// The boolean is the expected outcome, not the disabled state: with disguisedDisable a disabled
// and loading button still reports its press. The elements are wrapped in functions so that each
// is created inside its own test.
it.each<[string, boolean, () => ReactElement]>([
  ['black, disabled', false, () => <PrimaryBlackButton disable onClick={act} />],
  ['black, loading', false, () => <PrimaryBlackButton loading onClick={act} />],
  [
    'black, in disguise',
    true,
    () => <PrimaryBlackButton disable loading disguisedDisable onClick={act} />,
  ],
  ['yellow, loading', false, () => <PrimaryYellowButton loading onClick={act} />],
  ['secondary, disabled', false, () => <SecondaryButton buttonName="" disable onClick={act} />],
  ['secondary, loading', true, () => <SecondaryButton buttonName="" loading onClick={act} />],
  ['tertiary, disabled', false, () => <TertiaryButton title="" disabled onClick={act} />],
  ['navigation, disabled', false, () => <NavigationButton title="" disabled onClick={act} />],
  ['opacity, disabled', true, () => <PressableOpacity disabled onPress={act} />],
])('%s: takes a press: %s', (_, takesPress, Button) => {
  act.mockClear();
  render(<Button />);
  fireEvent.press(screen.getByRole('button'));
  expect(act).toHaveBeenCalledTimes(takesPress ? 1 : 0);
});

it.each([
  [false, 1],
  [true, 0],
])('acts when the touch begins, not when disabled (%s)', (disable, calls) => {
  act.mockClear();
  render(<PrimaryBlackButton useOnResponderGrant disable={disable} onClick={act} />);
  const button = screen.getByRole('button');
  // Asks the button first, as the responder system does before a grant. A disabled one answers no,
  // so the event is not sent and the count stays 0.
  if (button.props.onStartShouldSetResponder()) fireEvent(button, 'responderGrant');
  expect(act).toHaveBeenCalledTimes(calls);
});

it('shows a price unless it is 0', () => {
  render(<PrimaryBlackButton buttonName="Add" price={12.5} />);
  expect(screen.getByText('$12.50')).toBeOnTheScreen();
  screen.rerender(<PrimaryBlackButton buttonName="Add" price={0} />);
  // queryByText returns null for a missing text, where getByText would throw.
  expect(screen.queryByText('$0.00')).toBeNull();
});
