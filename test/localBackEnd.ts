import { RuntimeConfig } from '@zor/common/platform/config';
import { getConfig } from '@zor/common/platform/config/buildValues';

import { buildServer } from '../server/src';

/** Restaurants are open and sell lunch, whatever the hour of the test. */
const startAtNoon = () => {
  const now = Date.now;
  const shift = Date.parse('2027-03-01T12:00:00+11:00') - now();
  Date.now = () => now() + shift;
};

/** The local back end on a free port, with the app's requests led to it. */
export const startLocalBackEnd = ({ isAfreshEachTest = true } = {}) => {
  startAtNoon();
  const { switches, listen, close } = buildServer();

  beforeAll(async () => {
    const host = await listen();
    Object.assign(RuntimeConfig.api, { host: `${host}/prod`, fqdn: `${host}/fq/prod` });
    getConfig().IP_LOOKUP_URL = host;
  });
  afterAll(close);
  beforeEach(() => {
    if (!isAfreshEachTest) return;
    switches.reset();
    Object.assign(RuntimeConfig, { accessToken: '', refreshToken: '' });
  });

  return {
    ...switches,
    requestsTo: (path: string) =>
      switches.requests().filter((request) => request.path.endsWith(path)),
  };
};

export const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 5));
};
