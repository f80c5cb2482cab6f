import type { SubscriptionGroup } from '../../domain/types/user';
import { listAnswer } from '../http/listAnswer';
import { memberRequest } from '../http/memberRequest';

export const getNotificationsCenter = async () => {
  const groups = await memberRequest<SubscriptionGroup[] | undefined>('GET', 'notification-center');
  return groups && listAnswer(groups);
};

export const postNotificationsCenter = (groups: SubscriptionGroup[]) =>
  memberRequest('POST', 'notification-center', groups);
