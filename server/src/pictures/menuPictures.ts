import {
  bowlFromAbove,
  bowlFromTheSide,
  dipsFromAbove,
  dipsFromTheSide,
  fillings,
  nachosFromAbove,
  nachosFromTheSide,
  plateFromAbove,
  plateFromTheSide,
} from './dishes';
import * as items from './items';
import { bacon, friedEgg, ice, lemonSlice, orangeSlice } from './pieces';
import { at, disc, fine, flat, ink, line, shape, spread } from './svg';

interface Views {
  /** Around the middle, at most 160 across. */
  above: string;
  /** Standing on the origin, at most 340 wide and 165 high. */
  side: string;
}

const served = (filling: keyof typeof fillings): Views => ({
  above: bowlFromAbove(fillings[filling]),
  side: at(bowlFromTheSide(fillings[filling]), 0, 0, 0, 1.15),
});

const latte = [
  disc(78, ink.white),
  line('M66-10Q92-22 88 4Q84 18 64 14', ink.dark, 14),
  line('M66-10Q92-22 88 4Q84 18 64 14', ink.yellow, 6),
  disc(58, ink.yellow),
  disc(47, ink.toast),
  flat(shape('M0 30Q-36 6-26-16Q-14-32 0-14Q14-32 26-16Q36 6 0 30z', ink.milk)),
  line('M0-4V14', ink.toast, 4),
].join('');

const glassFromAbove = (liquid: string, fruit: string): string =>
  [
    disc(68, ink.white),
    disc(56, liquid),
    spread(
      [ice],
      [
        [-24, -20, 20, 1.3],
        [20, -26, -16, 1.3],
        [-20, 24, 50, 1.3],
      ],
    ),
    at(fruit, 20, 20, 12, 1.7),
    line('M-2 2L58-74', ink.dark, 15),
    line('M-2 2L58-74', ink.yellow, 7),
  ].join('');

const baconStrips =
  at(bacon, 0, -28, -8, 1.3) + at(bacon, 0, 4, -8, 1.3) + at(bacon, 0, 36, -8, 1.3);

const wedgesFromAbove = spread(
  [at(items.quesadilla, 0, 92)],
  [
    [0, -8, 180, 0.62],
    [0, 8, 0, 0.62],
    [-8, 0, 90, 0.62],
    [8, 0, -90, 0.62],
  ],
);

export const menuPictures: Record<string, Views> = {
  apple: {
    above: plateFromAbove(items.appleSlices),
    side: plateFromTheSide(
      at(items.apple, -30, 4, -4, 1.15) + at(items.appleSlices, 56, -34, 0, 0.75),
    ),
  },
  bacon: {
    above: plateFromAbove(baconStrips),
    side: plateFromTheSide(at(baconStrips, 0, -64, 4, 1.3)),
  },
  beans: served('beans'),
  beef: served('beef'),
  bites: served('bites'),
  bowl: served('bowl'),
  bundle: {
    above: [
      at(items.softDrink, 54, 66, 8, 0.78),
      at(items.burrito, -46, 58, -8, 0.78),
      at(items.burrito, 8, 70, 3, 0.78),
    ].join(''),
    side: [
      at(items.softDrink, 116, 0),
      at(items.fries, -116, 0, 0, 1.1),
      at(items.burrito, -40, 0, -5, 1.06),
      at(items.burrito, 44, 0, 5, 1.06),
    ].join(''),
  },
  burrito: {
    above: at(items.burrito, -30, 60, -10, 0.88) + at(items.burrito, 36, 68, 10, 0.88),
    side: at(items.burrito, -52, 0, -7, 1.12) + at(items.burrito, 52, 0, 7, 1.12),
  },
  chicken: served('chicken'),
  chips: served('chips'),
  churros: {
    above: at(items.churros, -8, 72, -6) + at(items.chocolateDip, 48, 70, 0, 1.1),
    side: at(items.churros, -20, 0, 0, 1.15) + at(items.chocolateDip, 76, 0, 0, 1.5),
  },
  coffee: {
    above: latte,
    side: at(items.coffee, 46, 0, 0, 0.86) + at(items.coffee, -34, 0, 0, 1.06),
  },
  corn: {
    above: at(items.cornCob, -26, 74, -14, 0.98) + at(items.cornCob, 34, 76, 14, 0.98),
    side: plateFromTheSide(
      at(items.cornCob, 76, -66, -84, 1.1) + at(items.cornCob, -84, -30, 86, 1.15),
    ),
  },
  cup: { above: at(items.keepCup, 0, 72, 12, 1.2), side: at(items.keepCup, 0, 0, 0, 1.3) },
  dip: { above: at(dipsFromAbove, 0, -4, 0, 1.08), side: at(dipsFromTheSide, 0, 0, 0, 1.35) },
  drink: {
    above: glassFromAbove(ink.pale, lemonSlice),
    side: at(items.softDrink, 52, 0, 0, 0.9) + at(items.softDrink, -36, 0, 0, 1.12),
  },
  egg: {
    above: plateFromAbove(at(friedEgg, -16, -16, 0, 1.1) + at(friedEgg, 20, 22, 120, 1.1)),
    side: plateFromTheSide(at(friedEgg, -44, -22, 0, 1.4) + at(friedEgg, 44, -20, 20, 1.4)),
  },
  fish: served('fish'),
  fries: { above: at(items.fries, -4, 70, 6, 1.15), side: at(items.fries, 0, 0, 0, 1.35) },
  fruit: served('fruit'),
  guacamole: {
    above: bowlFromAbove(fillings.guacamole),
    side: at(items.avocado, 108, 0, 10) + at(bowlFromTheSide(fillings.guacamole), -20, 0),
  },
  hashbrown: {
    above: plateFromAbove(
      at(items.hashBrown, -6, 4, -14, 0.8) + at(items.hashBrown, 8, 52, 8, 0.8),
    ),
    side: plateFromTheSide(
      at(items.hashBrown, -40, 0, -4, 1.1) + at(items.hashBrown, 34, -24, 8, 1.1),
    ),
  },
  juice: {
    above: glassFromAbove(ink.orange, orangeSlice),
    side: at(items.juice, -32, 0, 0, 1.15) + at(orangeSlice, 50, -40, 10, 2.4),
  },
  kids: {
    above: at(items.kidsBox, 0, 62, 0, 1.05),
    side: at(items.kidsBox, -36, 0, 0, 1.15) + at(items.juice, 78, 0, 0, 0.8),
  },
  meal: {
    above: at(items.fries, -34, 66, -8) + at(items.softDrink, 36, 74, 8, 0.92),
    side: at(items.fries, -54, 0, 0, 1.25) + at(items.softDrink, 54, 0),
  },
  nachos: { above: nachosFromAbove, side: nachosFromTheSide },
  pork: served('pork'),
  quesadilla: {
    above: plateFromAbove(wedgesFromAbove),
    side: plateFromTheSide(
      at(items.quesadilla, -62, 0, 0, 1.1) +
        at(items.quesadilla, 62, 0, 0, 1.1) +
        at(items.quesadilla, 0, 4, 0, 1.2),
    ),
  },
  salad: served('salad'),
  taco: {
    above: at(items.taco, -4, 0, -6, 0.78) + at(items.taco, 6, 68, -6, 0.78),
    side: at(items.taco, -70, 0, -4, 1.05) + at(items.taco, 64, 0, 4, 1.05),
  },
  tote: { above: at(items.tote, 0, 74, 6), side: at(items.tote, 0, 0, 0, 1.08) },
};

/** For a name that nobody has drawn: a plate with knife and fork, and a covered dish. */
export const anyPlate: Views = {
  above: plateFromAbove(
    fine(line('M-14-26V30M-22-26V-8Q-22 0-14 0T-6-8V-26M16 30V-26Q30-14 26 6H16')),
  ),
  side: plateFromTheSide(
    shape('M-84-2Q-84-84 0-84T84-2z', ink.grey) +
      line('M-58-20Q-54-52-26-62', ink.white, 7) +
      at(disc(9, ink.yellow), 0, -92),
  ),
};
