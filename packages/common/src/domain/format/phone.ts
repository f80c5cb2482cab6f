import { isValidPhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js/min';

import { getRegion, locales, type Region } from '../region';

export const isInternationalNumber = (text: string) => text.startsWith('+');

/** The number with its dial code, as the back end wants it. */
export const parseMobileNumber = (number: string, region: string) => {
  if (isInternationalNumber(number)) return number;
  return region === locales.AU ? `+61${number.replace(/^0/, '')}` : `+1${number.replace(/^1/, '')}`;
};

/**
 * What `validatePhone` accepts in the region, with its dial code: "61491570157" and "0011 61 491…"
 * hold one already.
 */
export const internationalNumber = (number: string, region: Region) => {
  const parsed = parsePhoneNumberFromString(number, region);
  return parsed?.isValid() ? parsed.number : undefined;
};

export const censorMobile = (number: string) => `XXXX XXX ${number.slice(7)}`;

/** A number that starts with "+" is judged by its own dial code, any other by the region. */
export const validatePhone = (number: string, region?: Region) => ({
  isValid: isValidPhoneNumber(number, region ?? getRegion()),
  region: region === locales.US ? locales.US : locales.AU,
});
