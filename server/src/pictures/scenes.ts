/*
 * Builds the wide SVG pictures for rewards, offers, promotions and onboarding when the module
 * loads, and keeps them as text under their names. Drawings are strings made around their own
 * origin, which `at` moves, turns and scales, often several times over as groups are nested.
 * `reward`, `promotion` and `onboarding` fix a size, a table height and a burst, then hand the
 * things to `scene`, which stacks the layers. SVG paints in document order, so whatever is joined
 * later covers what comes before it. The constants are evaluated from top to bottom, so a drawing
 * must be declared above the code that uses it at load.
 */
import { bowlFromTheSide, dipsFromTheSide, fillings, nachosFromTheSide } from './dishes';
import * as items from './items';
import { at, burst, disc, flat, ink, lettering, line, picture, shape, titleFace } from './svg';

/**
 * Reaches about 20 units from 0 0, so the scale sets the size: 1.9 on the ticket makes it about
 * 38.
 */
const star = 'M0-20L6-7L20-6L9 4L13 18L0 10L-13 18L-9 4L-20-6L-6-7z';

/**
 * `flat` wraps just the inner disc: the rim and the star keep the outline that they inherit from
 * `picture`.
 */
const coin =
  disc(30, ink.yellow) + flat(disc(22, ink.pale)) + at(shape(star, ink.yellow), 0, 1, 0, 0.8);

/** A voucher with two notches, 190 × 110. */
const ticketWith = (print: string): string =>
  [
    shape(
      'M-95-49Q-95-55-89-55H89Q95-55 95-49V-14A14 14 0 0 0 95 14V49Q95 55 89 55H-89Q-95 55-95 49V14A14 14 0 0 0-95-14z',
      ink.white,
    ),
    line('M42-44V44', ink.grey, 5),
    print,
    line('M62-16H76M62 0H76M62 16H76', ink.dark, 5),
  ].join('');

const ticket = ticketWith(at(shape(star, ink.yellow), -26, 0, 0, 1.9));

/**
 * `titleFace` travels inside the drawing because the lettering needs its font there. Both texts
 * are centred at x -24, near the middle of the part left of the divider at 42. The sizes are
 * fixed, so a longer saving is not shrunk to fit.
 */
const ticketFor = (saving: string): string =>
  ticketWith(titleFace + at(lettering(saving, 60), -24, 5) + at(lettering('OFF', 34), -24, 38));

/**
 * Each row holds x and y as fractions, a turn in degrees and a colour. `scene` passes the table
 * height as `height`, which keeps the pieces in the air: with 390 and 180 the first lands at 31.2,
 * 36. Mixed rows are typed as string or number, hence the conversions.
 */
const confetti = (width: number, height: number): string =>
  [
    [0.08, 0.2, 20, ink.yellow],
    [0.2, 0.08, -30, ink.tomato],
    [0.34, 0.16, 50, ink.leaf],
    [0.66, 0.12, -10, ink.yellow],
    [0.8, 0.2, 40, ink.tomato],
    [0.93, 0.1, -40, ink.leaf],
  ]
    .map(([x, y, turn, colour]) =>
      at(
        shape('M-5-11H5V11H-5z', String(colour), ' stroke-width="3"'),
        Number(x) * width,
        Number(y) * height,
        Number(turn),
      ),
    )
    .join('');

interface Scene {
  size: [width: number, height: number];
  ground: string;
  glow: string;
  /** The height at which the things stand; below it is the table. */
  table: number;
  /** The middle of the burst behind them, and its size. */
  light: [y: number, radius: number];
  /**
   * SVG text whose origin is the middle of the table line: x 0 is the centre of the picture and
   * negative y is above the table.
   */
  things: string;
}

function scene({ size: [width, height], ground, glow, table, light, things }: Scene): string {
  // From back to front: ground and burst, table, confetti, things. The table's edge lies 14 above
  // `table`, so things stand on its surface rather than on its rim; for a reward that is 166
  // against 180. The extra 4 units at the sides and bottom push the outline out of view.
  return picture(
    width,
    height,
    [
      flat(
        shape(`M0 0H${width}V${height}H0z`, ground),
        at(shape(burst(light[1], 18), glow), width / 2, light[0]),
      ),
      shape(`M-4 ${table - 14}H${width + 4}V${height + 4}H-4z`, ink.white),
      confetti(width, table),
      at(things, width / 2, table),
    ].join(''),
  );
}

// Buttons lie over the lower edge, so the table is high.
const reward = (things: string, ground: string = ink.yellow, glow: string = ink.pale): string =>
  scene({ size: [390, 224], ground, glow, table: 180, light: [110, 180], things });

const promotion = (things: string, ground: string = ink.yellow, glow: string = ink.pale): string =>
  scene({ size: [390, 216], ground, glow, table: 192, light: [122, 180], things });

/**
 * The burst's radius of 250 is more than half the width, 195, so its side points are cut off by
 * the picture's edge.
 */
const onboarding = (things: string, ground: string = ink.yellow, glow: string = ink.pale): string =>
  scene({ size: [390, 844], ground, glow, table: 640, light: [440, 250], things });

/**
 * The foot is at y 0 and the top at -320, so placing it at y 0 stands it on the table.
 */
const phone = [
  shape('M-74-300Q-74-320-54-320H54Q74-320 74-300V-20Q74 0 54 0H-54Q-74 0-74-20z', ink.dark),
  shape('M-62-290H62V-34H-62z', ink.white),
  flat(shape('M-62-290H62V-150H-62z', ink.pale)),
  at(items.burrito, 0, -158, 8, 0.8),
  line('M-46-124H30M-46-106H6', ink.grey, 8),
  shape('M-46-82H46V-52H-46z', ink.yellow),
  line('M-10-67L-3-60L11-74'),
].join('');

/**
 * The handle is one path drawn twice: the white stroke of 6 over the dark one of 13 leaves an
 * outline of 3.5 on either side. In the other order the white would disappear.
 */
const bag = [
  line('M-26-150V-166Q-26-180 0-180T26-166V-150', ink.dark, 13),
  line('M-26-150V-166Q-26-180 0-180T26-166V-150', ink.white, 6),
  shape('M-66-150H66V-6Q66 0 60 0H-60Q-66 0-66-6z', ink.white),
  shape('M-66-104H66V-46H-66z', ink.yellow),
  at(shape(star, ink.dark), 0, -75, 0, 0.9),
].join('');

/**
 * The middle one comes last, so that it overlaps its neighbours.
 */
const tacos =
  at(items.taco, -104, 0, -4) + at(items.taco, 104, 0, 4) + at(items.taco, 0, 2, 0, 1.1);

const feast = [
  at(items.softDrink, 132, 0, 0, 0.95),
  at(bowlFromTheSide(fillings.chips), -118, 0, 0, 0.72),
  at(items.burrito, -24, 0, -5),
  at(items.burrito, 64, 0, 5),
].join('');

const coffees =
  at(items.coffee, -58, 0, 0, 0.9) + at(items.coffee, 58, 0, 0, 0.9) + at(items.coffee, 0, 2);

/**
 * Scales of nested groups multiply and thicken outlines too: at 1.15 a ticket of 190 becomes 218.5
 * wide and its stroke of 4 becomes 4.6. The keys are plain strings, so the type check does not
 * catch a misspelt name.
 */
export const scenes: Record<string, string> = {
  'reward-3': reward(at(ticketFor('$3'), 0, -76, -6, 1.15)),
  'reward-5': reward(at(ticketFor('$5'), 0, -76, -6, 1.15)),
  'reward-welcome': reward(
    at(items.burrito, -78, 0, -6, 0.95) + at(ticketFor('10%'), 56, -66, 6, 0.9),
  ),
  'reward-feast': reward(
    at(feast, 0, 0, 0, 0.95) + at(ticketFor('$20'), 0, -40, -6, 0.75),
    ink.tomato,
    ink.yellow,
  ),
  'reward-coffee': reward(at(coffees, 0, 0, 0, 0.9), ink.toast, ink.pale),
  'offer-tacos': promotion(tacos, ink.tomato, ink.yellow),
  'offer-feast': promotion(feast),
  'promotion-tacos': promotion(tacos, ink.tomato, ink.yellow),
  'promotion-nachos': promotion(
    at(nachosFromTheSide, -50, 0) + at(dipsFromTheSide, 116, 0, 0, 0.6),
    ink.leaf,
    ink.pale,
  ),
  'promotion-coffee': promotion(at(coffees, 0, 0, 0, 0.94), ink.toast, ink.pale),
  'onboarding-1': onboarding(at(items.burrito, -74, 0, -7, 1.9) + at(items.burrito, 80, 4, 7, 1.9)),
  'onboarding-2': onboarding(
    at(phone, -70, 0, -4, 1.25) + at(bag, 96, 4, 0, 1.15),
    ink.tomato,
    ink.yellow,
  ),
  'onboarding-3': onboarding(
    [
      at(ticket, 0, -320, -8, 1.5),
      at(coin, -122, -150, -10, 1.6),
      at(coin, 122, -170, 10, 1.6),
      at(items.coffee, 0, 0, 0, 1.4),
    ].join(''),
    ink.leaf,
    ink.pale,
  ),
};
