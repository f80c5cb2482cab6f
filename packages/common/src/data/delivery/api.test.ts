/*
 * Runs `getDeliveringRestaurants` against the local back end, with one failing store record and
 * then with all of them failing.
 */
import { startLocalBackEnd } from '../../../../../test/localBackEnd';
import { getDeliveringRestaurants } from './api';

const backEnd = startLocalBackEnd();
const bondi = { latitude: -33.89, longitude: 151.27 };
const found = async () => (await getDeliveringRestaurants(bondi)).map(({ store }) => store.name);

it('leaves out a restaurant whose record fails, and tells when nothing can be had', async () => {
  const all = await found();
  expect(all.length).toBeGreaterThan(1);
  // The `$` keeps the rule off longer ids that begin with 5, such as 51.
  backEnd.addRule({ method: 'GET', path: 'store/5$', status: 500 });
  expect(await found()).toEqual(all.filter((name) => name !== 'Bondi'));
  // Now no record is left, so the call must reject and not return an empty list.
  backEnd.addRule({ method: 'GET', path: 'store/\\d+$', status: 500, times: 99 });
  await expect(found()).rejects.toBeDefined();
});
