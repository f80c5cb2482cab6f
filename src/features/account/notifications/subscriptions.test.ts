/*
 * Runs stored groups and the customer's choices through readSwitches and changedGroups, the same
 * path that a save takes, and compares the changes with a short notation. asksForPush is checked
 * on the same result, so each row covers both.
 */
import type { SubscriptionGroup } from '@zor/common/domain/types/user';

import { asksForPush, changedGroups, type Choices, readSwitches } from './subscriptions';

const email: SubscriptionGroup = { type: 'email', status: 'Subscribed' };
const push: SubscriptionGroup = { type: 'push-notification', status: 'Unsubscribed' };
const sms: SubscriptionGroup = { type: 'sms', status: 'Unsubscribed' };

// 'sms+' stands for a change to Subscribed and 'sms-' for any other status. The order counts:
// changedGroups goes through SMS before email, whatever the order of the choices. Without a stored
// entry the switch is off, yet Unsubscribed differs from undefined, which gives 'sms-'.
it.each<[string, SubscriptionGroup[], Choices, string[]]>([
  ['nothing', [email, push, sms], {}, []],
  ['nothing after there and back', [email, push, sms], { sms: false }, []],
  ['text messages first', [email, push, sms], { email: false, sms: true }, ['sms+', 'email-']],
  ['a channel without an entry', [email, push], {}, ['sms-']],
  ['push', [email, push, sms], { 'push-notification': true }, ['push-notification+']],
])('sends %s', (_, groups, choices, sent) => {
  const changes = changedGroups(groups, readSwitches(groups, choices));
  const shown = changes.map(({ type, status }) => type + (status === 'Subscribed' ? '+' : '-'));
  expect(shown).toEqual(sent);
  expect(asksForPush(changes)).toBe(sent.includes('push-notification+'));
});
