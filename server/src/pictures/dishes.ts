import {
  bean,
  beef,
  blueberry,
  chicken,
  chip,
  cream,
  fish,
  guacamole,
  jalapeno,
  leaf,
  lemonSlice,
  melon,
  nugget,
  orangeSlice,
  pork,
  rice,
  strawberry,
  sweetcorn,
  tomato,
} from './pieces';
import { at, disc, flat, ink, line, oval, shape, spread } from './svg';

type Spots = Parameters<typeof spread>[1];

/** What lies in a bowl: the pieces take turns, the last ones stand on top. */
interface Filling {
  bed: string;
  pieces: string[];
  /** Small bites lie closer. */
  size?: number;
  top?: [piece: string, scale: number];
}

const trio: Spots = [
  [-9, -5, -20],
  [8, -6, 30],
  [0, 8, 0],
];
const corn = spread([sweetcorn], trio);
const beans = spread([bean], trio.slice(1));

export const fillings = {
  chicken: { bed: ink.golden, pieces: [chicken] },
  beef: { bed: ink.meat, pieces: [beef] },
  pork: { bed: '#a94f2e', pieces: [pork], size: 1.1 },
  fish: { bed: ink.pale, pieces: [fish], size: 1.15, top: [lemonSlice, 1.3] },
  beans: { bed: '#4a2a24', pieces: [bean], size: 1.55 },
  bites: { bed: ink.golden, pieces: [nugget] },
  chips: { bed: ink.yellow, pieces: [chip] },
  guacamole: { bed: ink.avocado, pieces: [guacamole, guacamole, tomato], top: [chip, 1.5] },
  salad: { bed: ink.leafDark, pieces: [leaf, leaf, tomato, leaf, sweetcorn], size: 1.35 },
  fruit: { bed: ink.pale, pieces: [strawberry, melon, blueberry, orangeSlice], size: 1.35 },
  bowl: {
    bed: ink.white,
    pieces: [leaf, chicken, beans, leaf, chicken, tomato, corn, rice, beans, chicken],
    size: 1.35,
    top: [guacamole, 1],
  },
} satisfies Record<string, Filling>;

const FROM_ABOVE: Spots = [
  [-16, -40, 10],
  [18, -38, -24],
  [-42, -16, 60],
  [-8, -16, -12],
  [28, -12, 34],
  [44, 12, 80],
  [-34, 14, -30],
  [6, 12, 16],
  [-16, 38, 24],
  [22, 36, -20],
];

const FROM_THE_SIDE: Spots = [
  [-20, -44, -20],
  [16, -46, 18],
  [-48, -26, -30],
  [-14, -28, 8],
  [20, -28, -14],
  [50, -24, 28],
  [-66, -8, 10],
  [-36, -8, -16],
  [-4, -9, 14],
  [30, -8, -8],
  [62, -8, 20],
];

const larger = (spots: Spots, size = 1): Spots =>
  spots.map(([x, y, turn, scale = 1]) => [x, y, turn, scale * size]);

export const bowlFromAbove = ({ bed, pieces, size, top }: Filling): string =>
  [
    disc(76, ink.yellow),
    disc(65, bed),
    spread(pieces, larger(FROM_ABOVE, size)),
    top ? at(top[0], 12, -4, 14, top[1]) : '',
  ].join('');

/** Stands on its origin, 172 wide and about 130 high. */
export const bowlFromTheSide = ({ bed, pieces, size, top }: Filling): string =>
  at(
    [
      top ? at(top[0], 26, -62, 12, top[1]) : '',
      oval(80, 20, bed),
      spread(pieces, larger(FROM_THE_SIDE, size)),
      shape('M-86-2H86Q80 74 40 74H-40Q-80 74-86-2z', ink.yellow),
      line('M-79 24Q0 34 79 24M-70 44Q0 54 70 44', ink.white, 7),
      shape('M-86-2H86Q80 74 40 74H-40Q-80 74-86-2z', 'none'),
      line('M-86-2H86'),
    ].join(''),
    0,
    -74,
  );

const tub = (colour: string, bits: string) => disc(36, ink.white) + disc(27, colour) + flat(bits);

const salsaBits = disc(5, '#ff9a86', -9, -7) + disc(4, ink.leaf, 8, 4) + disc(4, '#ff9a86', 2, 12);
const guacBits =
  disc(5, ink.leafDark, -8, 6) + disc(4, ink.tomato, 9, -6) + disc(4, ink.leafDark, 4, 10);
const quesoBits = disc(4, ink.tomato, -8, -4) + disc(4, ink.leaf, 7, 7) + disc(5, ink.white, 7, -9);

export const dipsFromAbove = [
  at(tub(ink.tomato, salsaBits), -38, -26),
  at(tub(ink.avocado, guacBits), 38, -26),
  at(tub(ink.golden, quesoBits), 0, 36),
].join('');

const tubFromTheSide = (colour: string) =>
  [
    oval(44, 13, colour, 0, -52),
    at(chip, 14, -66, 20, 1.3),
    shape('M-44-52Q-44-40 0-39T44-52L35-4Q34 0 30 0H-30Q-34 0-35-4z', ink.white),
    line('M-38-22Q0-12 38-22', ink.grey, 6),
  ].join('');

export const dipsFromTheSide = [
  at(tubFromTheSide(ink.avocado), 56, -16),
  at(tubFromTheSide(ink.tomato), -56, -16),
  at(tubFromTheSide(ink.golden), 0, 0, 0, 1.1),
].join('');

const CHIPS: Spots = [
  [-52, -30, -20, 1.3],
  [-14, -38, 30, 1.3],
  [30, -36, -10, 1.3],
  [58, -20, 50, 1.3],
  [-58, 8, 40, 1.3],
  [-20, 0, 0, 1.3],
  [20, 2, 70, 1.3],
  [56, 22, 10, 1.3],
  [-44, 34, -30, 1.3],
  [-2, 34, 20, 1.3],
  [34, 38, -40, 1.3],
];

const toppings = [
  shape(
    'M-46-20Q-30-34-12-22Q4-36 22-22Q44-26 42-6Q52 12 32 16Q20 32 2 22Q-18 32-28 16Q-50 14-46-20z',
    ink.golden,
  ),
  at(beef, -22, -8, 10, 0.9),
  at(beef, 20, 6, 50, 0.9),
  at(guacamole, 2, -12, 0, 0.9),
  at(cream, -8, 14),
  at(tomato, 30, -12, 20, 0.8),
  at(tomato, -34, 6, 50, 0.7),
  at(jalapeno, 24, 24),
  at(jalapeno, -22, -26),
].join('');

export const nachosFromAbove =
  shape('M-80-52Q-80-62-70-62H70Q80-62 80-52V52Q80 62 70 62H-70Q-80 62-80 52z', ink.white) +
  spread([chip], CHIPS) +
  toppings;

export const nachosFromTheSide = at(
  [
    at(spread([chip], CHIPS), 0, -38, 0, 1.05),
    at(toppings, 0, -52),
    shape('M-100-6H100L84 46Q82 52 76 52H-76Q-82 52-84 46z', ink.yellow),
    line('M-91 20H91', ink.white, 8),
    shape('M-100-6H100L84 46Q82 52 76 52H-76Q-82 52-84 46z', 'none'),
  ].join(''),
  0,
  -52,
);

export const plateFromAbove = (food: string): string =>
  disc(78, ink.white) + line('M-58 0A58 58 0 0 1 58 0A58 58 0 0 1-58 0', ink.grey, 4) + food;

export const plateFromTheSide = (food: string): string =>
  at(food, 0, -16) +
  shape('M-112-20H112Q104-2 70 0H-70Q-104-2-112-20z', ink.white) +
  line('M-84-9H84', ink.grey, 4);
