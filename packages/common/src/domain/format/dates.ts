import { getRegion, locales } from '../region';
import { toZone } from '../time/zonedTime';

const MINIMUM_AGE = 10;

/**
 * A date of the back end in the region's order. Only the calendar part is read: a date of birth
 * must not move with the device's time zone. Other texts stay as they are.
 */
export const dateFormatter = (value?: string | null) =>
  (value ?? '').replace(
    /^(\d{4})-(\d{2})-(\d{2}).*$/,
    getRegion() === locales.US ? '$2/$3/$1' : '$3/$2/$1',
  );

/** Turns a date typed in the US order into the day-first order that the back end expects. */
export const convertDateMonthFirstToDayFirst = (text: string) => {
  const pieces = text.split('/').map((piece) => piece.replace(/\D/g, ''));
  if (pieces.length !== 3 || getRegion() === locales.AU) return text;
  const [month, day, year] = pieces;
  return `${day}/${month}/${year}`;
};

/** True when INVALID. The age is counted in calendar years, whatever the day. */
export const validateBirthday = (text: string) => {
  const date = text.replace(
    /^(\d{2})\/(\d{2})\/(\d{4})$/,
    getRegion() === locales.US ? '$3-$1-$2' : '$3-$2-$1',
  );
  return (
    date === text ||
    new Date().getFullYear() - Number(date.slice(0, 4)) < MINIMUM_AGE ||
    !toZone(date).isValid
  );
};
