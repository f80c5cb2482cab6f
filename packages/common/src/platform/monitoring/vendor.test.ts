/**
 * Checks what the phone adapter hands to a fake monitoring library: the calls about the user, and
 * the filter for network reports. Nothing here resets the modules or the mocks between tests, so
 * the adapter initialises the library once and its recorded call is still there for the last test.
 */
const mockSdk = {
  initialize: jest.fn(async () => {}),
  setUserInfo: jest.fn(async () => {}),
  clearUserInfo: jest.fn(async () => {}),
  addUserExtraInfo: jest.fn(async () => {}),
};
jest.mock('@datadog/mobile-react-native', () => ({
  DdSdkReactNative: mockSdk,
  CoreConfiguration: class {
    /**
     * Keeps the arguments in their order, so a test can find the settings as the fourth value.
     */
    constructor(...values: unknown[]) {
      Object.assign(this, { values });
    }
  },
  TrackingConsent: { GRANTED: 'GRANTED' },
  UploadFrequency: { FREQUENT: 'FREQUENT' },
  BatchSize: { SMALL: 'SMALL' },
}));

type Values = { values: [string, string, string, { rumConfiguration: RumSettings }] };
type RumSettings = { resourceEventMapper: (event: object) => object | null };

const started = async () => {
  const { datadog } = await import('./vendor');
  datadog.initialise({ uploadFrequency: 'FREQUENT', batchSize: 'SMALL' } as never);
  return datadog;
};

it('keeps what was added to the user when the user changes', async () => {
  const datadog = await started();
  await datadog.addUserExtraInfo({ brazeDeviceId: 'phone' });
  await datadog.setUser({ brazeId: 'b-1', email: 'ann@example.com', sessionId: 's' });
  expect(mockSdk.setUserInfo).toHaveBeenCalledWith({
    id: 'b-1',
    email: 'ann@example.com',
    extraInfo: { brazeDeviceId: 'phone', sessionId: 's' },
  });

  // Without a `brazeId` the user is cleared, so everything is added again, the phone's identifier
  // included.
  await datadog.setUser({ email: 'bo@example.com', userName: 'Bo', sessionId: 's' });
  expect(mockSdk.addUserExtraInfo).toHaveBeenLastCalledWith({
    brazeDeviceId: 'phone',
    email: 'bo@example.com',
    name: 'Bo',
    sessionId: 's',
  });

  // Email and name are now sent as undefined, which the matcher below treats as absent: Bo's
  // details were not kept with the extra information.
  await datadog.setUser({ sessionId: 's' });
  expect(mockSdk.clearUserInfo).toHaveBeenCalled();
  expect(mockSdk.addUserExtraInfo).toHaveBeenLastCalledWith({
    brazeDeviceId: 'phone',
    sessionId: 's',
  });
});

it('reports no address with a query, nor an unknown one', async () => {
  await started();
  const [[configuration]] = mockSdk.initialize.mock.calls as unknown as [[Values]];
  const { resourceEventMapper } = configuration.values[3].rumConfiguration;
  // A request that was lost or took too long has no address of an answer.
  const event = (url: string) => ({ resourceContext: { _datadog_xhr: { url }, responseURL: '' } });
  expect(resourceEventMapper(event('https://example.com/stores?full_address=12'))).toBeNull();
  expect(resourceEventMapper(event('https://example.com/menu'))).not.toBeNull();
  // An event without a noted request is dropped, since its address cannot be checked.
  expect(resourceEventMapper({})).toBeNull();
});
