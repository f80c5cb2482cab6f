/*
 * Writes an address as one line of text from whichever parts are present.
 */
import type { StoreRecord } from '../../domain/types/restaurant';
import { AppText } from '../text/AppText';
import { CommonTypography } from '../theme/typography';

export type StoreAddressProps = Partial<
  Pick<StoreRecord, 'address1' | 'address2' | 'city' | 'postCode' | 'state'>
>;

export const StoreAddress = ({ address1, address2, city, postCode, state }: StoreAddressProps) => {
  // `filter(Boolean)` drops missing and empty parts before joining, so no double spaces arise. The
  // comma is written only when a locality follows.
  const street = [address1, address2].filter(Boolean).join(' ');
  const locality = [city, state, postCode].filter(Boolean).join(' ');
  return (
    <AppText style={CommonTypography.bodyTwo}>
      {locality ? `${street}, ${locality}` : street}
    </AppText>
  );
};
