/*
 * Builds a coin of 18 units on a canvas of 24 that turns once around its upright axis. The shapes
 * form one group in one layer, whose flat rotation is then exchanged for separate turns around
 * three axes. Lists go from top to bottom, so the yellow face comes last and lies under the dark
 * lines.
 */
import {
  circle,
  type Colour,
  fill,
  group,
  keyframes,
  type Point,
  polygon,
  shapeLayer,
  still,
} from './lottie';

const DARK: Colour = [0.09, 0.09, 0.09];
const MIDDLE: Point = [9, 9];

/**
 * The even-odd rule leaves the inner circle empty: radii 8.25 and 9 give a rim 0.75 wide.
 */
const ring = (name: string, inner: number, outer: number) =>
  group(name, [circle(outer, MIDDLE), circle(inner, MIDDLE), fill(DARK, true)]);

const rectangle = ([left, top]: Point, [right, bottom]: Point) =>
  polygon([
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ]);

/**
 * The two rectangles in the same group lie inside this outline, so the even-odd fill cuts them out
 * as openings.
 */
const dollarSign = polygon(
  // prettier-ignore
  [
    [8.4, 4], [9.6, 4], [9.6, 5.2], [12.2, 5.2], [12.2, 6.6], [9.6, 6.6], [9.6, 8.3],
    [12.2, 8.3], [12.2, 12.8], [9.6, 12.8], [9.6, 14], [8.4, 14], [8.4, 12.8], [5.8, 12.8],
    [5.8, 11.4], [8.4, 11.4], [8.4, 9.7], [5.8, 9.7], [5.8, 5.2], [8.4, 5.2],
  ],
);

const coin = group('surface54', [
  ring('rim', 8.25, 9),
  ring('inner ring', 7.12, 7.5),
  group('dollar sign', [
    dollarSign,
    rectangle([7.2, 6.6], [8.4, 8.3]),
    rectangle([9.6, 9.7], [10.8, 11.4]),
    fill(DARK, true),
  ]),
  group('face', [circle(8.62, MIDDLE), fill([1, 0.82, 0.02])]),
]);

/**
 * Anchor and position together centre the coin and make it turn around its own middle.
 */
const layer = shapeLayer('surface54', [coin], { anchor: MIDDLE, position: [12, 12] });
/**
 * `rz` takes the place of `r` below.
 */
const { r: _flatTurn, ...placement } = layer.ks;

/** The coin rests, turns once around its upright axis and rests again. */
export const coinSpin = {
  v: '5.6.6',
  fr: 60,
  ip: 0,
  op: 149,
  w: 24,
  h: 24,
  assets: [],
  layers: [
    {
      ...layer,
      ind: 25,
      ip: 0,
      op: 720,
      st: 0,
      ks: {
        ...placement,
        // The web player reads `ry` only beside the other three.
        rx: still(0),
        ry: keyframes([
          [58, 0],
          [107, 360],
        ]),
        rz: still(0),
        or: still([0, 0, 0]),
      },
    },
  ],
  meta: { g: 'zor-artwork' },
};
