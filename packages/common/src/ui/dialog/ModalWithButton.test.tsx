/*
 * Checks that the dialog hands each press to the matching callback and leaves the closing to its
 * owner. The tests share one set of mocks and one set of basic props.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { ModalWithButton } from './ModalWithButton';

const calls = { primary: jest.fn(), secondary: jest.fn(), close: jest.fn(), link: jest.fn() };
const dialog = {
  isVisible: true,
  title: 'Leave?',
  primaryButton: { name: 'Leave', action: calls.primary },
  onModalClose: calls.close,
};

// The mocks outlive a test, so without this the counts of the first would spoil the second.
beforeEach(() => jest.clearAllMocks());

it('only tells its owner what was pressed', async () => {
  render(
    <ModalWithButton
      {...dialog}
      secondaryButton={{ name: 'Stay', action: calls.secondary }}
      linkText="More"
      linkPress={calls.link}
    />,
  );
  for (const label of ['ModalPrimaryButton', 'tertiary-button', 'More', 'close-icon-modal']) {
    await userEvent.press(screen.getByLabelText(label));
  }
  // Exactly one call each also shows that no press sets off a second callback, such as a main
  // button that closes as well.
  for (const call of Object.values(calls)) expect(call).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Leave?')).toBeOnTheScreen();
});

it('closes by the back button also without a close icon, and not by a press while it loads', async () => {
  render(<ModalWithButton {...dialog} showCloseButton={false} primaryButtonLoading />);
  expect(screen.queryByLabelText('close-icon-modal')).toBeNull();
  await userEvent.press(screen.getByLabelText('ModalPrimaryButton'));
  expect(calls.primary).not.toHaveBeenCalled();
  // The back button has no element to press, so the handler of the native Modal is called
  // directly.
  screen.UNSAFE_getByType(Modal).props.onRequestClose();
  expect(calls.close).toHaveBeenCalledTimes(1);
});
