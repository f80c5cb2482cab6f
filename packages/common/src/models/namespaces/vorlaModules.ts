/*
 * Bundles two formatters into one `VorlaUtils` object and passes the percentage calculation
 * through.
 */
import { formatCardNumber } from '../../domain/format/loyaltyCard';
import { formatLoyaltyDollars } from '../../domain/format/prices';

export { calculateVorlaPercentageBar } from '../../domain/format/loyaltyCard';
export const VorlaUtils = { formatCardNumber, formatLoyaltyDollars };
