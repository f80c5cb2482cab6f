/*
 * Builds SVG markup for loyalty stamps and for the free cup, as strings. Each exported function
 * picks a set of colours from its arguments and prepares a mark, and `cup` then joins body, lid
 * parts and mark into one drawing.
 */
import { CoffeeCupState } from '../../domain/types/loyalty';
import { CommonColors } from '../theme/palette';

type Colours = { body: string; lines: string; lid: string; mark: string };

const { yellow, starburst, uiGrey, lightGrey, darkGrey, white } = CommonColors;
const full: Colours = { body: yellow, lines: uiGrey, lid: white, mark: darkGrey };
const begun: Colours = { body: starburst, lines: uiGrey, lid: white, mark: uiGrey };
/**
 * With 'none' as fill, only the outlines and the mark are visible.
 */
const empty: Colours = { body: 'none', lines: lightGrey, lid: 'none', mark: lightGrey };

/**
 * The body path is left open. `cup` closes it for the fill, but not for the outline, because the
 * lower edge of the band already runs along its top, here at y = 7.
 */
const STAMP_BODY = 'M3 7l2 17.2q.1 1 1.1 1h10.8q1 0 1.1-1L20 7';
const STAMP_BAND = 'M1.5 5h20v2h-20z';
const STAMP_LID = 'M4.43 1.5h14.34L20.2 4.1H3z';

const FREE_BODY = 'M4.4 8.9L7 31.6q.2 1.3 1.5 1.3h14.7q1.3 0 1.5-1.3l2.6-22.7';
const FREE_BAND = 'M2.37 6.4h27v2.5h-27z';
const FREE_LID = 'M6.49 1.2h19.16l2.12 4.2H4.27z';
const FREE_WORD =
  'M8 17.5h3.4v1.3h-2v1.6h1.7v1.3H9.4v2.8H8zM12.1 17.5h2.1a2 2 0 0 1 .9 3.8l1 3.2h-1.5l-.9-2.9h-.2v2.9h-1.4zM13.5 18.8v1.6h.6a.8.8 0 0 0 0-1.6zM16.7 17.5h3.2v1.3h-1.8v1.5h1.5v1.3h-1.5v1.6h1.8v1.3h-3.2zM20.6 17.5h3.2v1.3h-1.8v1.5h1.5v1.3h-1.5v1.6h1.8v1.3h-3.2z';

/**
 * Later elements paint over earlier ones, so the mark comes last. It goes in as raw markup: a
 * caller has to escape any text in it, as `stampCup` does.
 */
const cup = (
  size: { width: number; height: number },
  [body, ...lid]: [body: string, ...lid: string[]],
  colours: Colours,
  mark: string,
) =>
  [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="0 0 ${size.width} ${size.height}">`,
    `<path d="${body}z" fill="${colours.body}"/>`,
    `<path d="${body}${lid.join('')}" fill="none" stroke="${colours.lines}"/>`,
    ...lid.map(
      (part) =>
        `<path d="${part}" fill="${colours.lid}" stroke="${colours.lines}" stroke-width=".2"/>`,
    ),
    mark,
    '</svg>',
  ].join('');

/** The server leaves the text of some stamps out. */
const escaped = (text: string | null | undefined) =>
  String(text ?? '').replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** SVG markup of one stamp, 23 × 26; a stamp of an unknown state looks selected. */
export const stampCup = (text: string | null | undefined, state: string) => {
  const isPurchased = state === CoffeeCupState.PURCHASED;
  const colours = isPurchased ? full : state === CoffeeCupState.EMPTY ? empty : begun;
  // A purchased stamp shows a tick and ignores `text`.
  const mark = isPurchased
    ? `<path d="M7.5 16.2l2.9 3 5.1-6" fill="none" stroke="${colours.mark}" stroke-width="2"/>`
    : `<text x="11.5" y="19" text-anchor="middle" font-family="Montserrat-Regular, sans-serif" font-size="10" fill="${colours.mark}" stroke="${colours.mark}" stroke-width=".3">${escaped(text)}</text>`;
  const parts: [string, ...string[]] = [STAMP_BODY, STAMP_BAND, STAMP_LID];
  return cup({ width: 23, height: 26 }, parts, colours, mark);
};

/** SVG markup of the free cup, 32 × 34. `text` is the number of free coffees earned. */
export const freeCup = (text: string | number, enable?: boolean) => {
  // Only an `enable` of exactly false with a count of zero is out of reach: false with 2 coffees,
  // or undefined with none, gives the begun colours. `Number` lets '0' count as zero too.
  const isOutOfReach = enable === false && Number(text) === 0;
  const colours = enable ? full : isOutOfReach ? { ...empty, mark: uiGrey } : begun;
  const mark = `<path d="${FREE_WORD}" fill="${colours.mark}" fill-rule="evenodd"/>`;
  const parts: [string, ...string[]] = [FREE_BODY, FREE_LID, FREE_BAND];
  return cup({ width: 32, height: 34 }, parts, colours, mark);
};
