import { animation, circle, fill, group, keyframes, path, shapeLayer, stroke } from './lottie';

const DARK = '#171717';
const FRAMES = 36;
const LANDING = 15;

/** The cart of `icon_cart`, around the middle of its wheels' lower edge. */
const cart = group(
  'cart',
  [
    group('wheels', [circle(2.3, [-4.8, -2.3]), circle(2.3, [4.8, -2.3]), fill(DARK)]),
    group('basket', [
      ...path('M-13.3 -22.5H-10.7C-9.95 -22.5 -9.35 -22 -9.2 -21.3L-6.6 -7.7H6.4L9.6 -18.6H-8.6'),
      stroke(DARK, 2.5),
    ]),
  ],
  {
    position: [22, 34.5],
    scale: keyframes([
      [LANDING - 1, [100, 100]],
      [LANDING + 4, [108, 86]],
      [LANDING + 11, [97, 106]],
      [FRAMES - 3, [100, 100]],
    ]),
  },
);

/** Gone on the first and the last frame, when only the cart shows. */
const item = group('item', [...path('M-1.6 -2.4L1.6 2.4'), stroke(DARK, 5.6)], {
  position: keyframes(
    [
      [1, [22.5, -6]],
      [LANDING, [22.5, 21]],
    ],
    'falling',
  ),
  rotation: keyframes(
    [
      [1, -60],
      [LANDING, 10],
    ],
    'even',
  ),
  scale: keyframes([
    [LANDING, [100, 100]],
    [LANDING + 9, [0, 0]],
  ]),
});

export const cartIcon = animation({
  width: 42,
  height: 42,
  frames: FRAMES,
  layers: [shapeLayer('cart and item', [cart, item])],
});
