/*
 * The Australian loyalty texts with one title in American spelling.
 */
import { loyalty as au } from '../AU/loyalty';

export const loyalty: typeof au = {
  ...au,
  loyaltyWarningTitle: 'Finalize Order?',
};
