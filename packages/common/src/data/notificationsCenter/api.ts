import type { SubscriptionGroup } from '../../domain/types/user';
import { memberRequest } from '../http/memberRequest';

export const getNotificationsCenter = () =>
  memberRequest<SubscriptionGroup[]>('GET', 'notification-center');

export const postNotificationsCenter = (groups: SubscriptionGroup[]) =>
  memberRequest('POST', 'notification-center', groups);
