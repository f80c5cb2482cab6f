export const TipOptions = {
  TenPercent: '10%',
  FifteenPercent: '15%',
  TwentyPercent: '20%',
  Custom: 'Custom',
} as const;
export type TipOptions = (typeof TipOptions)[keyof typeof TipOptions];

const percentages: Record<TipOptions, number> = { '10%': 10, '15%': 15, '20%': 20, Custom: 0 };

/** In whole cents: a half goes up, which fractions of a dollar do not do reliably. */
export const calculateTip = (basketValue: number, option: TipOptions): number =>
  Math.round((Math.round(basketValue * 100) * percentages[option]) / 100) / 100;

interface ChosenTip {
  option: TipOptions;
  amount: number;
}

/** What the tip in the order stands for; the first choice is suggested while there is none. */
export function initialTip(
  options: readonly TipOptions[],
  basketValue: number,
  currentTip?: number,
): ChosenTip {
  const suggested = options[0];
  if (currentTip === undefined || currentTip > basketValue) {
    return { option: suggested, amount: calculateTip(basketValue, suggested) };
  }
  const option =
    options.find((known) => calculateTip(basketValue, known) === currentTip) ?? TipOptions.Custom;
  return { option, amount: currentTip };
}

/** Ignores what no amount holds, and each separator after the first one. */
export const cleanTipText = (text: string) =>
  text
    .replace(/[^\d., ]/g, '')
    .replace(/([.,])(.*)/, (_, first: string, rest: string) => first + rest.replace(/[.,]/g, ''));

/** The typed tip in dollars, between nothing and the value of the basket. */
export function readTip(text: string, basketValue: number): number {
  const amount = parseFloat(text.replace(/[^\d.,]/g, '')) || 0;
  return Number(Math.min(Math.max(amount, 0), basketValue).toFixed(2));
}
