/*
 * Checks that a repeated question shares one request, and that a failure is forgotten so the same
 * question can be asked anew.
 */
import { createSharedRequest } from './sharedRequest';

it('asks again only for something else, and after a failure', async () => {
  const request = jest.fn(async (storeId: number) => storeId);
  const ask = createSharedRequest(request);
  expect(await Promise.all([ask(12), ask(12)])).toEqual([12, 12]);
  expect(request).toHaveBeenCalledTimes(1);

  request.mockRejectedValueOnce(new Error('offline'));
  await expect(ask(5)).rejects.toThrow('offline');
  expect(await ask(5)).toBe(5);
});
