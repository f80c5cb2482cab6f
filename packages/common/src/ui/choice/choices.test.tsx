/*
 * Checks the choice controls from the outside: each case renders one with fixed props, presses or
 * scrolls, and compares what the callback received. The props stay as they were after a press
 * unless a case renders again, so a control that kept a choice of its own would show up in the
 * second call.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppText } from '../text/AppText';
import { CheckboxButtonGroup, type CheckboxButtonGroupProps } from './CheckboxButtonGroup';
import { RadioButtonGroup } from './RadioButtonGroup';
import { ActiveTabType, ToggleSelect } from './ToggleSelect';
import { WheelColumn } from './WheelColumn';

/**
 * Ids count from 1: `options(3, [1])` gives three options of which the first is off.
 */
const options = (count: number, disabled: number[] = []) =>
  Array.from({ length: count }, (_, index) => ({
    element: { id: index + 1, name: `Option ${index + 1}` },
    disabled: disabled.includes(index + 1),
  }));
const renderItem = ({ name }: { name: string }) => <AppText>{name}</AppText>;
/**
 * Rows are found by their accessibility label; '1RadioItem' is the `testId` that RadioItem hands
 * to its row. `getByLabelText` throws unless exactly one element matches.
 */
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

describe('a multiple choice', () => {
  const onItemSelection = jest.fn();
  const group = (props: Partial<CheckboxButtonGroupProps>) => (
    <CheckboxButtonGroup
      data={options(3)}
      selectedId={[]}
      onItemSelection={onItemSelection}
      renderItem={renderItem}
      footerTitle="EXTRAS"
      {...props}
    />
  );
  // Ids of the rows that can be pressed, in screen order. `parseInt` stops at the first letter, so
  // '2CheckboxItem' gives 2.
  const free = () =>
    screen
      .getAllByLabelText(/CheckboxItem/)
      .filter(({ props }) => !props.accessibilityState?.disabled)
      .map(({ props }) => parseInt(props.accessibilityLabel, 10));

  // The mock is shared by the whole block; without this, calls of one case would be counted in the
  // next.
  beforeEach(() => onItemSelection.mockClear());

  it('hands over the whole new choice: additions at the end, a removal everywhere', () => {
    // 3 is in the choice twice on purpose: removing it has to take out both.
    render(group({ selectedId: [3, 1, 3] }));
    press('2CheckboxItem');
    // Starts from [3, 1, 3] again, as the first press changed no props; hence the 2 is missing
    // from the second result.
    press('3CheckboxItem');
    expect(onItemSelection.mock.calls).toEqual([[[3, 1, 3, 2]], [[1]]]);
  });

  // Each entry holds the title, the props laid over the defaults of `group`, and the ids that must
  // stay free.
  it.each<[string, Partial<CheckboxButtonGroupProps>, number[]]>([
    ['leaves all free without a maximum', { selectedId: [1, 2], maximumSelection: 0 }, [1, 2, 3]],
    ['leaves only the chosen free at the maximum', { selectedId: [1], maximumSelection: 1 }, [1]],
    [
      'keeps a chosen option off that is off for another reason',
      { data: options(3, [1]), selectedId: [1, 2], maximumSelection: 2 },
      [2],
    ],
    [
      'takes no extra that is removed',
      { selectedId: [1], customisationState: { removeIngredient: [1, 2], extras: [3] } },
      [3],
    ],
    [
      'removes nothing that is an extra',
      { isRemoveSection: true, customisationState: { removeIngredient: [1, 2], extras: [3] } },
      [1, 2],
    ],
  ])('%s', (_, props, expected) => {
    render(group(props));
    expect(free()).toEqual(expected);
  });

  it('shows three of more options until all are asked for', () => {
    const handleToggleShowAll = jest.fn();
    render(group({ data: options(4), handleToggleShowAll }));
    expect(free()).toEqual([1, 2, 3]);
    expect(screen.getByText('SHOW ALL EXTRAS (4)')).toBeOnTheScreen();
    // No new props follow this press, so the group itself has to remember that it is unfolded.
    press('SHOWEXTRASButton');
    expect(free()).toEqual([1, 2, 3, 4]);
    expect(screen.getByText('SHOW LESS EXTRAS')).toBeOnTheScreen();
    expect(handleToggleShowAll).toHaveBeenCalledTimes(1);
    // Three options fit without folding, so the button has to go even though the list was unfolded
    // before.
    screen.rerender(group({ data: options(3) }));
    expect(screen.queryByLabelText('SHOWEXTRASButton')).toBeNull();
  });
});

it('reports the pressed option of a single choice, also the chosen one, not one that is off', () => {
  const onItemSelection = jest.fn();
  render(
    <RadioButtonGroup
      data={options(3, [3])}
      selectedId={1}
      renderItem={renderItem}
      onItemSelection={onItemSelection}
    />,
  );
  // Option 1 is chosen already and is still reported; option 3 is off and leaves no call.
  ['1RadioItem', '2RadioItem', '3RadioItem'].forEach(press);
  expect(onItemSelection.mock.calls).toEqual([[1], [2]]);
});

it('reports the side of a switch that was active, and does not turn by itself', () => {
  const onUpdateTab = jest.fn();
  render(
    <ToggleSelect
      leftTitle="In store"
      rightTitle="Drive thru"
      activeTab={ActiveTabType.LEFT}
      onUpdateTab={onUpdateTab}
    />,
  );
  // A switch that turned by itself would report 'right' for the second press.
  press('ToggleSelect');
  press('ToggleSelect');
  expect(onUpdateTab.mock.calls).toEqual([['left'], ['left']]);
});

it('takes the pressed row of a wheel, not the one where it had stopped just before', () => {
  jest.useFakeTimers();
  const onSelect = jest.fn();
  render(<WheelColumn label="Hour" options={['9', '10', '11']} selected={0} onSelect={onSelect} />);
  // One row is 44 high, so this offset puts position 1 in the middle and starts the timer that
  // waits for the wheel to rest.
  fireEvent.scroll(screen.getByLabelText('Hour'), { nativeEvent: { contentOffset: { y: 44 } } });
  fireEvent.press(screen.getByText('11'));
  // Had the press left that timer running, it would fire here and add a call with 1 after the 2.
  jest.runAllTimers();
  expect(onSelect.mock.calls).toEqual([[2]]);
});
