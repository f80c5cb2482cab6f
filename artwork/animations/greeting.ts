/*
 * Draws a wrap with a face, arms and legs that waves one arm. Everything sits in one layer in the
 * units of the wrap, then is halved and moved onto the canvas. The order of the shapes decides
 * what covers what: the waving arm lies in front, the legs behind the paper.
 */
import {
  animation,
  circle,
  fill,
  group,
  keyframes,
  path,
  type Point,
  shapeLayer,
  stroke,
} from './lottie';
import { wrap } from './wrap';

const DARK = '#171717';
const SKIN = '#ffeca9';

const face = [
  group('eyes', [circle(4.5, [-12, -40]), circle(4.5, [12, -40]), fill(DARK)]),
  group('smile', [...path('M-11 -28C-6 -17 6 -17 11 -28'), stroke(DARK, 4)]),
  group('flecks', [...path('M-12 -58L-7 -62M5 -55L10 -59'), stroke('#e0e0e0', 4)]),
];

/**
 * The skin line, 8 wide, lies over a dark one of 16, which leaves an edge of 4 on both sides.
 */
const limb = (name: string, data: string) => [
  group(name, [...path(data), stroke(SKIN, 8)]),
  group(`${name} edge`, [...path(data), stroke(DARK, 16)]),
];

/**
 * The arm's path starts here; as both anchor and position, the point stays fixed while the arm
 * swings.
 */
const shoulder: Point = [32, 16];
const wavingArm = group(
  'waving arm',
  [
    group('hand', [circle(8, [46, -32]), fill(SKIN), stroke(DARK, 4)]),
    ...limb('arm', 'M32 16C44 14 48 -4 46 -26'),
  ],
  {
    anchor: shoulder,
    position: shoulder,
    rotation: keyframes([
      [0, 24],
      [12, -12],
      [24, 16],
      [36, -12],
      [48, 10],
      [58, 0],
    ]),
  },
);

export const greeting = animation({
  width: 72,
  height: 120,
  frames: 60,
  layers: [
    shapeLayer(
      'waving wrap',
      [
        wavingArm,
        ...limb('resting arm', 'M-30 14C-38 24 -34 34 -22 34'),
        wrap({}, 4, face),
        ...limb('legs', 'M-12 66V84H-16M12 66V84H16'),
      ],
      { position: [27, 65], scale: [50, 50] },
    ),
  ],
});
