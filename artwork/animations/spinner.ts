/*
 * Turns a ring, open for 28 per cent of its length, at an even speed, so that repeats join without
 * a jerk.
 */
import { animation, circle, group, keyframes, shapeLayer, stroke, trim } from './lottie';

const FRAMES = 60;
const turn = keyframes(
  [
    [0, 0],
    [FRAMES, 360],
  ],
  'even',
);

export const spinner = animation({
  width: 34,
  height: 34,
  frames: FRAMES,
  layers: [
    shapeLayer('ring', [group('open ring', [circle(12), trim(0, 72), stroke('#171717', 3.5)])], {
      position: [17, 17],
      rotation: turn,
    }),
  ],
});
