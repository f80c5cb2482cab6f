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

export interface ChosenTip {
  option: TipOptions;
  amount: number;
}

/** The choice that the tip in the order stands for; without a tip the first one is suggested. */
export function initialTip(
  options: readonly TipOptions[],
  basketValue: number,
  currentTip = 0,
): ChosenTip {
  const suggested = options[0];
  if (currentTip <= 0 || currentTip > basketValue) {
    return { option: suggested, amount: calculateTip(basketValue, suggested) };
  }
  const option =
    options.find((known) => calculateTip(basketValue, known) === currentTip) ?? TipOptions.Custom;
  return { option, amount: currentTip };
}

/** Leaves at most one point and one comma, the last of each. */
export const cleanTipText = (text: string) =>
  text
    .replace(/[^\d., ]/g, '')
    .replace(/\.(?=.*\.)/g, '')
    .replace(/,(?=.*,)/g, '');

/** The typed tip in dollars, between nothing and the value of the basket. */
export function readTip(text: string, basketValue: number): number {
  const figures = text.replace(/[^\d.,]/g, '');
  const amount = parseFloat(/[.,]$/.test(figures) ? figures.replace(/[.,]/g, '') : figures) || 0;
  return Number(Math.min(Math.max(amount, 0), basketValue).toFixed(2));
}
