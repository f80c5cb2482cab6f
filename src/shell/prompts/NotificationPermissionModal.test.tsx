import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { engagement } from '@zor/common/platform/engagement';
import { requestNotificationPermission } from '@zor/common/platform/permissions/notifications';

import { NotificationPermissionModal } from './NotificationPermissionModal';

jest.mock('@zor/common/platform/permissions/notifications', () => ({
  requestNotificationPermission: jest.fn(),
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
const mockSteps: string[] = [];
jest.mock('../../navigation/useCloseScreen', () => ({
  useCloseScreen: () => () => mockSteps.push('close'),
}));
jest
  .spyOn(engagement, 'setPushSubscriptionType')
  .mockImplementation((type) => void mockSteps.push(type));

const request = jest.mocked(requestNotificationPermission);
const press = (label: string) =>
  act(async () => void fireEvent.press(screen.getByLabelText(label)));

beforeEach(() => {
  mockSteps.length = 0;
  request.mockReset();
});

it.each([
  ['granted', true, ['close', 'optedin']],
  ['refused', false, ['unsubscribed']],
])('reports the answer of the system: %s', async (_, isGranted, steps) => {
  request.mockResolvedValue(isGranted);
  render(<NotificationPermissionModal />);
  await press('AllowNotificationButton');
  expect(mockSteps).toEqual(steps);
  expect(!!screen.queryByText('Turn your notifications ON')).toBe(!isGranted);
});

it('takes "Not Now" without asking the system', async () => {
  render(<NotificationPermissionModal />);
  await press('DenyNotificationButton');
  expect(mockSteps).toEqual(['close', 'unsubscribed']);
  expect(request).not.toHaveBeenCalled();
});
