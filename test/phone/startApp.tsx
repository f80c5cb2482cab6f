import { cleanup, configure, render } from '@testing-library/react-native';

// A first run compiles the whole app meanwhile, perhaps on a busy machine.
jest.setTimeout(180_000);
configure({ asyncUtilTimeout: 60_000 });

/** As a phone starts it. What its native modules answer must stand before. */
export async function startApp() {
  // Answers arrive whenever they do.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const { Root } = await import('../../src/shell/Root');
  const { setUp } = await import('../../src/shell/setUp');
  setUp();
  render(<Root />);
}

afterAll(async () => {
  cleanup();
  (await import('../../src/shell/flags/flagClient')).gb.destroy();
});
