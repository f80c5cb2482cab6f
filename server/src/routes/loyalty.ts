/*
 * Shows members their loyalty balance, rewards and coffee card, and turns a voucher code into a
 * reward. Rewards are stored on the member in short form, and `rewardRecord` expands them into the
 * answer's format at each request. The coffee card also counts the stamps of an order that is
 * still in the basket.
 */
import type { FastifyInstance } from 'fastify';
import { DateTime } from 'luxon';
import { memberOf, membersOnly } from '../http/access';
import { ownAddress } from '../http/address';
import { refuse } from '../http/errors';
import { body, text } from '../http/schema';
import { coffeeCard } from '../rules/loyalty';
import { zoneOf } from '../rules/openingHours';
import { MY_COFFEE } from '../rules/quote';
import { loyaltyBalance } from '../rules/session';
import { coffeeReward, welcomeReward } from '../seed/members';
import type { Reward, World } from '../world';

const VOUCHER = 'WELCOME10';

export function loyaltyRoutes(app: FastifyInstance, world: World): void {
  const rewardRecord = (reward: Reward, id: number, address: string) => {
    const zone = zoneOf(world.restaurants[0]);
    // Counted from now at each request and not stored, so the date moves on with the clock. It
    // ends at 23:59 in the first restaurant's zone; six months after 31 August is the last day of
    // February.
    const expiry = DateTime.fromMillis(world.clock.now(), { zone }).plus({ months: 6 });
    return {
      id,
      userCouponCode: reward.code,
      masterCouponCode: reward.masterCode,
      name: reward.name,
      image: address + reward.image,
      expiryDate: expiry
        .set({ hour: 23, minute: 59, second: 0, millisecond: 0 })
        .toISO({ suppressMilliseconds: true }),
      title: reward.title,
      priceDescription: reward.saving,
      offerDescription: 'One reward per order.',
      intraTitle: 'How it works',
      stepText: ['Add food to your cart', 'Switch the reward on'],
      terms: { url: 'https://example.com/terms', description: 'Terms apply' },
      link: '',
    };
  };

  app.get('/user/loyalty', membersOnly, async (request) => loyaltyBalance(memberOf(request)));

  app.get('/user/coupons', membersOnly, async (request) => {
    const { rewards, freeCups } = memberOf(request);
    // The free coffee is derived from `freeCups` and put in front, without being added to
    // `rewards`. The ids are positions in this list, so they shift when it appears or goes.
    const listed = freeCups > 0 ? [coffeeReward(MY_COFFEE), ...rewards] : rewards;
    return listed.map((reward, index) => rewardRecord(reward, index + 1, ownAddress(request)));
  });

  app.post<{ Body: { couponRedemptionCode: string } }>(
    '/user/coupons',
    { ...membersOnly, ...body({ couponRedemptionCode: text }) },
    async (request) => {
      const member = memberOf(request);
      // Spaces around the code and its case do not matter: " welcome10 " is accepted.
      const voucher = request.body.couponRedemptionCode.trim().toUpperCase();
      // Comes before the validity check, so that a code redeemed earlier is reported as used. The
      // code "USED" gets this answer for any member.
      if (voucher === 'USED' || member.usedVouchers.includes(voucher)) {
        return refuse(400, { errorMessage: 'This code has already been used.' });
      }
      if (voucher !== VOUCHER) return refuse(400, { errorMessage: 'This code is not valid.' });
      const reward = welcomeReward(member.id);
      // Recorded together with the reward; without it the same code could be redeemed again.
      member.usedVouchers.push(voucher);
      member.rewards.push(reward);
      return { userCoupon: rewardRecord(reward, member.rewards.length, ownAddress(request)) };
    },
  );

  app.get<{ Params: { orderId?: string } }>(
    '/user/loyalty-scheme/free-coffee/:orderId?',
    membersOnly,
    async (request) => {
      const order = world.orders.get(request.params.orderId ?? '');
      // A placed order counts as 0 here, since its stamps are no longer in the basket.
      const inBasket = order && !order.placement ? order.quote.earned.stamps : 0;
      return coffeeCard(memberOf(request), inBasket);
    },
  );
}
