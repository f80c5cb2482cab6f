import { formatTime, toZone } from '@zor/common/domain/time/zonedTime';
import { t } from '@zor/common/texts';

/** "Expires 5 Mar 2025", or nothing without a date. */
export const expiryText = (expiryDate?: string) => {
  const time = toZone(expiryDate ?? '');
  return time.isValid ? `${t('Loyalty:expires')} ${formatTime(time, 'd MMM yyyy')}` : '';
};
