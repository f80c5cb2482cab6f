/*
 * Runs the loyalty actions through a real store against a local back end and reads the outcome
 * from the `loyalty` state. Each test starts with a signed-in member whose rewards are loaded;
 * rules then delay, drop or replace single answers. The cases turn on the rewards list, which can
 * be written by a voucher, by a load that was asked for and by the load that follows a refused
 * code.
 */
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import type { CurrentUser } from '../../domain/types/user';
import { login } from '../auth/api';
import { authActions } from '../auth/slice';
import { saveToken } from '../http/session';
import { createAppStore, type AppStore } from '../store/store';
import { loyaltyActions } from './slice';

const backEnd = startLocalBackEnd();
let store: AppStore;

const loyalty = () => store.getState().loyalty;

beforeEach(async () => {
  store = createAppStore();
  // The token has to be saved before the first dispatch, since the rewards are requested in the
  // member's name.
  saveToken((await login({ username: 'ann@example.com', password: 'Passw0rd1' })) as CurrentUser);
  store.dispatch(loyaltyActions.getUserRewards());
  await until(() => !loyalty().rewardsLoading);
});

/**
 * Waits for the voucher alone. After a refusal the app also loads the rewards again, so tests that
 * look at the list then wait for `allAnswered` too.
 */
const apply = async (code: string) => {
  store.dispatch(loyaltyActions.applyVoucherCode(code));
  await until(() => !loyalty().voucherLoading);
};

it('adds the reward of a voucher and applies it', async () => {
  const before = loyalty().rewards.length;
  await apply('WELCOME10');
  expect(loyalty()).toMatchObject({ voucherError: '', activeReward: { name: '10% OFF' } });
  expect(loyalty().rewards).toHaveLength(before + 1);
});

it.each([
  ['a refusal', {}, 'This code is not valid.'],
  ['a failure with a message', { status: 500, body: { message: 'Closed' } }, 'Closed'],
  ['no answer', { drop: true }, 'Please try again or contact support for assistance'],
  ['nonsense', { body: '<p>' }, 'Please try again or contact support for assistance'],
])('never takes %s for a success', async (_, rule, voucherError) => {
  // The refusal row has no rule: there the back end itself turns `NOPE` down. The other rows
  // replace the answer to the POST alone.
  if (Object.keys(rule).length) backEnd.addRule({ method: 'POST', path: 'user/coupons', ...rule });
  await apply('NOPE');
  expect(loyalty()).toMatchObject({ voucherError, activeReward: null, voucherCode: undefined });
});

it('lists the reward of a voucher whose answer was lost once the second try is refused', async () => {
  // The back end redeems the code, but its answer is lost, so the first try looks like a failure.
  // The second is refused as already used, and the load that follows this refusal brings the
  // reward in.
  backEnd.addRule({ method: 'POST', path: 'user/coupons', after: true, drop: true, times: 1 });
  await apply('WELCOME10');
  expect(loyalty().rewards.map(({ name }) => name)).not.toContain('10% OFF');
  await apply('WELCOME10');
  expect(loyalty().voucherError).toBe('This code has already been used.');
  await allAnswered();
  expect(loyalty().rewards.map(({ name }) => name)).toContain('10% OFF');
});

it('keeps the rewards when the request that follows a refused code fails', async () => {
  // Only the GET is dropped, so the code is refused as usual and just the load after it fails.
  // That failure keeps the list, unlike a load that was asked for, which empties it.
  backEnd.addRule({ method: 'GET', path: 'user/coupons', drop: true });
  const { rewards } = loyalty();
  await apply('NOPE');
  await allAnswered();
  expect(loyalty().rewards).toEqual(rewards);
});

it.each([
  ['a newer one', loyaltyActions.getUserRewards()],
  ['the end of the session', authActions.unsetToken()],
])('lists nothing of an answer that comes after %s', async (_, action) => {
  const request = { method: 'GET', path: 'user/coupons' };
  // The load after the refused code is held back for 100 ms, while the newer one is answered with
  // an empty list. Any reward in the state at the end could only come from the late answer.
  backEnd.addRule({ ...request, delayMs: 100 });
  backEnd.addRule({ ...request, body: [] });
  await apply('NOPE');
  store.dispatch(action);
  await allAnswered();
  expect(loyalty().rewards).toEqual([]);
});

it('keeps a new reward that an older answer lacks', async () => {
  // The list is made before the code is redeemed but arrives after it, so it lacks the new reward
  // and must not wipe it out.
  backEnd.addRule({ method: 'GET', path: 'user/coupons', after: true, delayMs: 100, times: 1 });
  backEnd.clearRequests();
  store.dispatch(loyaltyActions.getUserRewards());
  // Makes sure that the list request is with the back end before the voucher goes out; the other
  // way round, the list would already contain the reward.
  await until(() => backEnd.requestsTo('user/coupons').length === 1);
  await apply('WELCOME10');
  await allAnswered();
  await until(() => !loyalty().rewardsLoading);
  expect(loyalty().rewards.map(({ name }) => name)).toContain('10% OFF');
});

it('empties the rewards when they cannot be loaded', async () => {
  // An object in place of a list counts as a failure. The rewards were loaded before each test, so
  // an empty list here means that they were cleared.
  backEnd.addRule({ path: 'user/coupons', body: { no: 'list' } });
  store.dispatch(loyaltyActions.getUserRewards());
  await until(() => !loyalty().rewardsLoading);
  expect(loyalty().rewards).toEqual([]);
});

it.each([
  ['an empty card', {}, null],
  ['an incomplete card', { counter: [] }, { counter: [] }],
])('takes %s for what it is', async (_, body, coffeeLoyalty) => {
  backEnd.addRule({ path: 'free-coffee', body });
  // An old card is put in first, so that null shows a removal. In the second row the old `message`
  // has to be gone, so the new card replaces the old one and is not merged into it.
  store.dispatch(loyaltyActions.setUserCoffeeLoyalty({ counter: [], message: 'old' }));
  store.dispatch(loyaltyActions.getUserCoffeeLoyalty());
  await until(() => !loyalty().coffeeLoyaltyLoading);
  expect(loyalty().coffeeLoyalty).toEqual(coffeeLoyalty);
});
