import { serveStatic } from './staticServer';

it('answers an address that cannot be read, and goes on', async () => {
  const { address, close } = await serveStatic(__dirname);
  const statusOf = async (path: string) => (await fetch(address + path)).status;
  expect(await statusOf('/%E0%A4%A')).toBe(400);
  expect(await statusOf('/staticServer.ts')).toBe(200);
  await close();
});
