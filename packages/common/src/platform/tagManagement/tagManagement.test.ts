const mockValues = new Map<string, string>();
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockValues.get(key) ?? null,
  setItem: async (key: string, value: string) => mockValues.set(key, value),
}));

const start = async () => {
  jest.resetModules();
  const module = await import('.');
  module.tagManagement.initialise({} as never);
  return module;
};

const afterStorage = () => new Promise((resolve) => setTimeout(resolve, 5));

it('keeps the tags over a restart, and what is written first wins over what is read', async () => {
  const first = await start();
  expect(first.persistentTags()).toEqual({ logged_in: false, customer_id: null });
  first.tagManagement.addData({ logged_in: true, customer_id: 7 }, 'forever');
  await afterStorage();

  const second = await start();
  second.tagManagement.addData({ logged_in: false }, 'forever');
  await afterStorage();
  expect(second.persistentTags()).toEqual({ logged_in: false, customer_id: 7 });
});
