import { test as base } from '@playwright/test';

import { buildServer, type LocalServer } from '../server/src';

/** Where the web build expects the local back end. */
const BACK_END = 'http://localhost:4010';

interface Fixtures {
  backEnd: LocalServer;
}

/** Each test has a browser and a back end of its own. */
export const test = base.extend<Fixtures>({
  backEnd: [
    async ({ context, baseURL }, use) => {
      const server = buildServer({ origins: [baseURL ?? ''] });
      const address = await server.listen();
      await context.route(`${BACK_END}/**`, (route) =>
        route.continue({ url: route.request().url().replace(BACK_END, address) }),
      );
      // The home page asks for the position once, over whatever a journey does at that moment.
      await context.addInitScript(() =>
        localStorage.setItem('hasShownLocationPermissionPrompt', 'true'),
      );
      await use(server);
      await server.close();
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
