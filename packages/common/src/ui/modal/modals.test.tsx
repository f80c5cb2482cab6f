/*
 * Renders dialogs and sheets with fake timers and reads the `visible` prop of the native modals or
 * presses their parts. The iOS cases cover the handover between sibling dialogs and a dialog
 * nested in a sheet. The last case covers which press asks a sheet to close.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';

import { AppText } from '../text/AppText';
import { BottomModal } from './BottomModal';
import { MiddleModal } from './MiddleModal';

// The iOS handover waits on a 400 ms timeout, which the tests have to step past by hand.
jest.useFakeTimers();

/**
 * Siblings share one modal order, so they compete for the front place.
 */
const Dialogs = ({ first, second }: { first: boolean; second: boolean }) => (
  <>
    <MiddleModal isVisible={first}>
      <AppText>first</AppText>
    </MiddleModal>
    <MiddleModal isVisible={second}>
      <AppText>second</AppText>
    </MiddleModal>
  </>
);

/**
 * One flag per native modal in render order, hidden ones included.
 */
const shown = () =>
  screen.UNSAFE_getAllByType(Modal).map((modal) => !!(modal.props as { visible: boolean }).visible);

describe('dialogs that are open at the same time on iOS', () => {
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', 'ios'));
  afterEach(() => jest.restoreAllMocks());

  it('show one after another, never two at once', () => {
    render(<Dialogs first second={false} />);
    expect(shown()).toEqual([true, false]);

    screen.rerender(<Dialogs first second />);
    // The first has been told to go, but the second waits until the closing time is over: 400 ms,
    // well within the 1000 below.
    expect(shown()).toEqual([false, false]);
    act(() => jest.advanceTimersByTime(1000));
    expect(shown()).toEqual([false, true]);

    screen.rerender(<Dialogs first second={false} />);
    act(() => jest.advanceTimersByTime(1000));
    expect(shown()).toEqual([true, false]);
  });

  // The content of a modal gets an order of its own, so the inner dialog does not push the sheet
  // from the front.
  it('leave the sheet open that they lie in', () => {
    render(
      <BottomModal onCloseModal={jest.fn()}>
        <MiddleModal isVisible />
      </BottomModal>,
    );
    act(() => jest.advanceTimersByTime(1000));
    expect(shown()).toEqual([true, true]);
  });
});

it('asks to close a sheet when the ground above it is pressed, not the sheet itself', () => {
  const onCloseModal = jest.fn();
  render(
    <BottomModal onCloseModal={onCloseModal}>
      <AppText>Content</AppText>
    </BottomModal>,
  );
  fireEvent.press(screen.getByText('Content'));
  expect(onCloseModal).not.toHaveBeenCalled();
  fireEvent.press(screen.getByTestId('BOTTOM_MODAL_OVERLAY'));
  expect(onCloseModal).toHaveBeenCalledWith(true);
});
