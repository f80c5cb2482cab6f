import { all, fork } from 'typed-redux-saga';
import { authWatchers } from '../auth/saga';
import { loyaltyWatchers } from '../loyalty/saga';
import { notificationsCenterWatchers } from '../notificationsCenter/saga';
import { registrationWatchers } from '../registration/saga';
import { socialWatchers } from '../social/saga';
import { userWatchers } from '../user/saga';

/** The groups of watchers, in the order in which they start. */
const groups: (() => Generator)[][] = [
  registrationWatchers,
  authWatchers,
  userWatchers,
  loyaltyWatchers,
  socialWatchers,
  notificationsCenterWatchers,
];

export function* rootSaga() {
  yield* all(groups.flat().map((watcher) => fork(watcher)));
}
