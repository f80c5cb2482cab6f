/*
 * Joins the pieces of a delivery address into one text, dropping empty pieces together with their
 * separators.
 */
import type { DeliveryAddressRecord } from '../types/delivery';

interface AddressOverrides {
  businessName?: string;
  suiteAndFloor?: string;
}

export const joinFilled = (texts: (string | undefined)[], separator: string) =>
  texts.filter(Boolean).join(separator);

/** "Home, Unit 3/10 Main St, Springfield NSW 2000". An empty override hides the address's own text. */
export const buildFullAddress = (
  address?: DeliveryAddressRecord | null,
  overrides?: AddressOverrides,
) => {
  if (!address) return undefined;
  const place = joinFilled(
    [overrides?.businessName ?? address.name, overrides?.suiteAndFloor ?? address.suiteAndFloor],
    ', ',
  );
  // With neither name nor suite, `place` is empty and no slash is written: "10 Main St", not "/10
  // Main St".
  const street = joinFilled([place, address.addressLine1], '/');
  const locality = joinFilled([address.city, address.state, address.postCode], ' ');
  return joinFilled([street, locality], ', ');
};
