import { locales } from '../region';

/** Corrects one part of a typed date; an impossible part becomes 1. */
export const checkBirthdayString = (part: string, maximum: number) => {
  if (part.startsWith('0') && part !== '00') return part;
  const limit = String(maximum);
  const typed = Number.parseInt(part, 10);
  const possible = typed > 0 && typed <= maximum && part.length <= limit.length;
  const value = possible ? typed : 1;
  return value < 10 && value > Number(limit[0]) ? `0${value}` : String(value);
};

// "120" is what a customer types after deleting the slash of "12/".
const splitThreeDigits = (piece: string, index: number) =>
  index < 2 && piece.length === 3 ? [piece.slice(0, 2), piece.slice(2)] : [piece];

/** Whatever else is shorter was typed over a selected part. */
const isDeletion = (previous: string, next: string) =>
  next.length === previous.length ||
  [...previous].some((_, index) => next === previous.slice(0, index) + previous.slice(index + 1));

/** A day or month of one digit, which the slash that was typed after it ends. */
const SHORT_PART = /^(\d\d\/)?[1-9]\/$/;

/** What a date field shows after a change: the slashes come and go by themselves. */
export const birthdayBuilder = (previous: string, next: string, region: string) => {
  if (!next) return '';
  if (isDeletion(previous, next)) return previous.slice(0, -1);
  if (next === `${previous}/` && SHORT_PART.test(next)) return next.replace(/(\d)\/$/, '0$1/');

  const maxima = region === locales.AU ? [31, 12] : [12, 31];
  return (
    next
      // Whoever types the slashes finds them there already.
      .replace(/\D\/$/, '/')
      .split('/')
      .map((piece) => piece.replace(/\D/g, ''))
      .flatMap(splitThreeDigits)
      .map((piece, index) => {
        if (index > 1 || !piece) return piece;
        const corrected = checkBirthdayString(piece, maxima[index]);
        return corrected.length === 2 ? `${corrected}/` : corrected;
      })
      .join('')
      .slice(0, 14)
  );
};
