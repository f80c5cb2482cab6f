/*
 * Checks the toast, the alert, the error view and the error boundary by what they show and what a
 * press calls. Most tests render a component without its optional control, then draw the same
 * instance again with it. The boundary test changes a variable that the failing child reads
 * instead.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppText } from '../text/AppText';
import { CustomErrorBoundary } from './CustomErrorBoundary';
import { ErrorAlert } from './ErrorAlert';
import { ErrorView } from './ErrorView';
import { MessageToast } from './MessageToast';

it('closes a toast only where its owner offers that', () => {
  const onClose = jest.fn();
  render(<MessageToast title="Saved" onClose={onClose} />);
  // A handler alone must not bring up the button; `isShowClose` decides.
  expect(screen.queryByLabelText('ToastCloseButton')).toBeNull();
  screen.rerender(<MessageToast title="Saved" isShowClose onClose={onClose} />);
  fireEvent.press(screen.getByLabelText('ToastCloseButton'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('shows an alert with what it was given', () => {
  const onDismiss = jest.fn();
  render(<ErrorAlert isVisible={false} title="Wrong password" />);
  expect(screen.toJSON()).toBeNull();
  screen.rerender(<ErrorAlert isVisible title="Wrong password" />);
  // The pattern covers two ids at once: without `onDismiss` and a message, neither part may
  // appear.
  expect(screen.queryByLabelText(/ErrorAlert(CloseButton|Message)/)).toBeNull();
  screen.rerender(<ErrorAlert isVisible title="Wrong password" onDismiss={onDismiss} />);
  fireEvent.press(screen.getByLabelText('ErrorAlertCloseButton'));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

it('offers to try again only where that is possible', () => {
  const onTryAgain = jest.fn();
  // An empty heading has to fall back to the standard one.
  render(<ErrorView heading="" message="No menu" />);
  expect(screen.getByText('OOPS... SOMETHING WENT WRONG')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<ErrorView onTryAgain={onTryAgain} />);
  fireEvent.press(screen.getByText('TRY AGAIN'));
  expect(onTryAgain).toHaveBeenCalledTimes(1);
});

it('draws its children again after a failure, as often as they fail', () => {
  // React logs errors that a boundary catches, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Nothing counts this down: the child throws on every render until the test sets it to 0. So the
  // first press fails again and the second one succeeds.
  let failures = 2;
  const Fragile = () => {
    if (failures > 0) throw new Error('Broken');
    return <AppText>Works</AppText>;
  };
  render(
    <CustomErrorBoundary>
      <Fragile />
    </CustomErrorBoundary>,
  );
  fireEvent.press(screen.getByText('TRY AGAIN'));
  expect(screen.queryByText('Works')).toBeNull();
  failures = 0;
  fireEvent.press(screen.getByText('TRY AGAIN'));
  expect(screen.getByText('Works')).toBeOnTheScreen();
  jest.restoreAllMocks();
});
