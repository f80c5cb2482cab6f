/*
 * Tests `FormInput` as a whole, together with the icon and the text field inside it. `field`
 * builds the element with an empty value and a shared mock, while `input` and `shownIcon` find the
 * parts to check. The value comes from the props alone, so a test on changed text looks at what
 * the mock received, not at the field.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { InputType } from '../../domain/account/constants';
import { icons } from '../artwork/icons';
import { FormInput, type FormInputProps } from './FormInput';

/**
 * Shared by all tests, so its calls are cleared before each one.
 */
const handleChangeText = jest.fn();
const field = (props: Partial<FormInputProps>) => (
  <FormInput value="" handleChangeText={handleChangeText} {...props} />
);
const input = () => screen.getByLabelText('TextInput');
/**
 * Returns the name under which the drawn image is listed in `icons`, or undefined if none is
 * drawn. Sources are compared by identity, and the first match wins.
 */
const shownIcon = () =>
  Object.entries(icons).find(
    ([, source]) =>
      screen.UNSAFE_root.findAll(
        ({ type, props }) => String(type) === 'Image' && props.source === source,
      ).length > 0,
  )?.[0];

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

// The rows fix the order of precedence: a password keeps its eye despite an error, and an error
// hides the tick.
it.each<[string, Partial<FormInputProps>, string | undefined]>([
  ['a password in error', { type: InputType.PASSWORD, error: true }, 'icon_show_small'],
  ['a number in error', { type: InputType.NUMBER, value: '1', error: true }, 'icon_close'],
  ['an error before a confirmation', { error: true, confirm: true }, 'icon_close'],
  ['a confirmation', { confirm: true }, 'icon_tick_small'],
  ['nothing special', {}, undefined],
])('has the right icon for %s', (_, props, icon) => {
  render(field(props));
  expect(shownIcon()).toBe(icon);
});

it('hides the tick while the field is focused', () => {
  render(field({ confirm: true }));
  fireEvent(input(), 'focus');
  expect(shownIcon()).toBeUndefined();
  fireEvent(input(), 'blur');
  expect(shownIcon()).toBe('icon_tick_small');
});

it('empties a number, and unmasks a password', () => {
  render(field({ type: InputType.NUMBER, value: '12' }));
  fireEvent.press(screen.getByLabelText('Clear'));
  expect(handleChangeText).toHaveBeenCalledWith('');
  // `screen` follows the latest `render`, so the queries below look at the password field, not at
  // the number.
  render(field({ type: InputType.PASSWORD, value: 'secret' }));
  expect(input().props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByLabelText('FormInputEyeIcon'));
  expect(input().props.secureTextEntry).toBe(false);
});

it.each([
  ['android', ['touch', 'activation']],
  ['ios', ['activation']],
] as const)('tells on %s who listens to the focus', (platform, expected) => {
  // Undone by `restoreAllMocks` after each test, so the platform does not leak into the next one.
  jest.replaceProperty(Platform, 'OS', platform);
  const calls: string[] = [];
  render(
    field({
      name: 'Name',
      onTouchInput: () => calls.push('touch'),
      onActivation: () => calls.push('activation'),
    }),
  );
  fireEvent(platform === 'ios' ? screen.getByTestId('TextInput') : input(), 'focus');
  // The order counts too: on Android the touch is reported before the activation.
  expect(calls).toEqual(expected);
});

it('passes on what phones know besides, but never against its own settings', () => {
  const onSubmitEditing = jest.fn();
  render(
    field({
      type: InputType.BIRTHDAY,
      onSubmitEditing,
      textContentType: 'birthdate',
      maxLength: 50,
      keyboardType: 'default',
    }),
  );
  fireEvent(input(), 'submitEditing');
  expect(onSubmitEditing).toHaveBeenCalled();
  // The birthday's own limit of 10 and numeric keyboard beat the 50 and 'default' passed in, while
  // `textContentType`, which the field does not set, comes through.
  expect(input().props).toMatchObject({
    textContentType: 'birthdate',
    maxLength: 10,
    keyboardType: 'numeric',
  });
});

it('explains an error in its own words or the standard ones', () => {
  const message = () => screen.getByLabelText('FormInputError').props.children;
  render(field({ errorMsg: 'Too short' }));
  // Without an error the line is still there, only empty, even though a message was given.
  expect(message()).toBe('');
  screen.rerender(field({ errorMsg: 'Too short', error: true }));
  expect(message()).toBe('Too short');
  // An empty message counts as none, so the standard words appear.
  screen.rerender(field({ errorMsg: '', error: true }));
  expect(message()).toBe('This field is mandatory.');
});
