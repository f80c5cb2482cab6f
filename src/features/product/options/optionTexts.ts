import { t } from '@zor/common/texts';

/** What an option adds to the price; nothing when it is free. */
export const extraPrice = (price = 0) => (price === 0 ? undefined : `+ $${price.toFixed(2)}`);

export const energy = (nutritionalInfo?: string) =>
  nutritionalInfo && nutritionalInfo + t('OrderManagement:energyUnit');
