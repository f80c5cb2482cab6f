/*
 * Draws a flower of two petal rings around a disc, opening and closing while the rings turn
 * slowly. The disc comes first and covers the petals' inner ends.
 */
import { animation, circle, fill, group, keyframes, path, shapeLayer, stroke } from './lottie';

/**
 * In this time a ring turns by one petal's distance, 360 / 8 = 45 degrees for the inner one, so
 * the last frame matches the first.
 */
const FRAMES = 120;
const DARK = '#171717';
/**
 * It starts at 0,0, so turning and scaling keep its foot in the middle.
 */
const petal = 'M0 0C-20 -14 -20 -50 0 -58C20 -50 20 -14 0 0Z';

/** Petals around the middle that open one after the other, stay a while and close again. */
const ring = (name: string, count: number, size: number, colour: `#${string}`, start: number) =>
  shapeLayer(
    name,
    Array.from({ length: count }, (_, index) =>
      group(`petal ${index + 1}`, [...path(petal), stroke(DARK, 3), fill(colour)], {
        rotation: (360 / count) * index,
        scale: keyframes([
          [start + index, [size / 3, size / 3]],
          [start + index + 34, [size, size]],
          [96, [size, size]],
          [FRAMES, [size / 3, size / 3]],
        ]),
      }),
    ),
    {
      position: [100, 78],
      rotation: keyframes([
        [0, 0],
        [FRAMES, 360 / count],
      ]),
    },
  );

/**
 * The last outer petal is open at frame 12 + 11 + 34 = 57; this must stay before 96, where closing
 * begins.
 */
export const loadingSeasonal = animation({
  width: 200,
  height: 200,
  frames: FRAMES,
  layers: [
    shapeLayer('heart', [group('disc', [circle(11), stroke(DARK, 3), fill('#ffd204')])], {
      position: [100, 78],
    }),
    ring('inner petals', 8, 62, '#ffa51f', 4),
    ring('outer petals', 12, 108, '#ff7a1a', 12),
  ],
});
