/** In groups of four: "6014 3500 0000 0001" */
export const formatCardNumber = (text: string) =>
  text
    .replace(/[^a-zA-Z0-9]/g, '')
    .replace(/.{4}/g, '$& ')
    .trim();

/** How much of the progress bar is filled; more than its width when the points exceed the maximum. */
export const calculateVorlaPercentageBar = (maximum: number, barWidth: number, points: number) =>
  points > 0 && maximum && barWidth ? (points / maximum) * barWidth : 0;
