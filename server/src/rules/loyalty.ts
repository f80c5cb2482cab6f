export const CONVERSION_POINTS = 100;
export const CONVERSION_DOLLARS = 10;
const BONUS_FROM = 40;
const BONUS_POINTS = 50;
const STAMPS_PER_CUP = 5;

export interface Balances {
  points: number;
  dollars: number;
  stamps: number;
  freeCups: number;
}

export interface Earned {
  points: number;
  bonusPoints: number;
  stamps: number;
}

export const earnedBy = (
  basketValue: number,
  discount: number,
  dollars: number,
  stamps: number,
): Earned => ({
  points: Math.floor(Math.max(0, basketValue - discount - dollars)),
  bonusPoints: basketValue >= BONUS_FROM ? BONUS_POINTS : 0,
  stamps,
});

/** The balances once the points are booked: full hundreds turn into dollars, five stamps into a cup. */
export function afterEarning(balances: Balances, earned: Earned) {
  const points = balances.points + earned.points + earned.bonusPoints;
  const converted = Math.floor(points / CONVERSION_POINTS) * CONVERSION_DOLLARS;
  const stamps = balances.stamps + earned.stamps;
  return {
    points: points % CONVERSION_POINTS,
    dollars: balances.dollars + converted,
    stamps: stamps % STAMPS_PER_CUP,
    freeCups: balances.freeCups + Math.floor(stamps / STAMPS_PER_CUP),
    converted,
  };
}

/** The stamp card, with the coffees of an open order marked as chosen. */
export const coffeeCard = ({ stamps, freeCups }: Balances, inBasket: number) => ({
  // The app itself turns the two characters \n into line breaks.
  message: `Buy ${STAMPS_PER_CUP} coffees\\nand get <highlightText>one FREE</highlightText>\\n<small>Any size</small>`,
  counter: Array.from({ length: STAMPS_PER_CUP }, (_, index) => ({
    text: String(index + 1),
    status: index < stamps ? 'purchased' : index < stamps + inBasket ? 'selected' : 'empty',
  })),
  freeCup: { text: String(freeCups), enable: freeCups > 0 },
});
