import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { branchActions } from '@zor/common/data/branch/slice';
import { rootReducer } from '@zor/common/data/store/rootReducer';
import { attribution } from '@zor/common/platform/attribution';
import { requestCameraPermission } from '@zor/common/platform/permissions/camera';
import { Provider } from 'react-redux';

import { QRscannerContainer } from './QRscannerContainer';

jest.mock('@zor/common/platform/permissions/camera', () => ({
  requestCameraPermission: jest.fn(),
}));
let mockScan: ((text: string) => void) | undefined;
jest.mock('@zor/common/ui/camera/CodeCamera', () => ({
  CodeCamera: ({ onScan }: { onScan?: (text: string) => void }) => {
    mockScan = onScan;
    return null;
  },
}));

const ERROR = "There's a problem scanning the QR Code. Please try again.";

const open = async (isAllowed: boolean) => {
  jest.mocked(requestCameraPermission).mockResolvedValue(isAllowed);
  const store = configureStore({ reducer: rootReducer });
  store.dispatch(branchActions.setBranchState({ tableServiceError: true }));
  render(
    <Provider store={store}>
      <QRscannerContainer />
    </Provider>,
  );
  await act(async () => {});
  return store;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('opens the first code as a link, and reads again after a code that leads nowhere', async () => {
  const openURL = jest.spyOn(attribution, 'openURL').mockReturnValue();
  const store = await open(true);
  expect(screen.queryByText(ERROR)).toBeNull();
  act(() => mockScan?.('dedori://OrderSetup?storeId=0'));
  expect(openURL.mock.calls).toEqual([['dedori://OrderSetup?storeId=0']]);
  expect(mockScan).toBeUndefined();

  act(() => void store.dispatch(branchActions.setBranchState({ tableServiceError: true })));
  expect(screen.getByText(ERROR)).toBeTruthy();
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText(ERROR)).toBeNull();
  expect(mockScan).toBeDefined();
});

it('says when it may not use the camera', async () => {
  await open(false);
  expect(screen.getByText("OOPS... WE CAN'T ACCESS YOUR CAMERA")).toBeTruthy();
});
