/*
 * Draws an arrow bent into a ring and turns it once per run, in two versions that differ in layer
 * name, length and easing. The ring is a circle cut to 87 per cent, then rotated so that its gap
 * of about 47 degrees meets the head.
 */
import { animation, circle, group, keyframes, polygon, shapeLayer, stroke, trim } from './lottie';

const DARK = '#171717';

/** An open ring whose head points clockwise, turning once. */
const roundArrow = (layer: string, frames: number, easing: 'soft' | 'even') =>
  animation({
    width: 32,
    height: 32,
    frames,
    layers: [
      shapeLayer(
        layer,
        [
          group('head', [
            polygon(
              [
                [9.4, -9.4],
                [9.4, -3.1],
                [3.1, -3.1],
              ],
              false,
            ),
            stroke(DARK, 2.5),
          ]),
          group('open ring', [circle(9.4), trim(0, 87), stroke(DARK, 2.5)], { rotation: 114 }),
        ],
        {
          position: [16, 16],
          rotation: keyframes(
            [
              [0, 0],
              [frames, 360],
            ],
            easing,
          ),
        },
      ),
    ],
  });

/**
 * Half a second at 60 frames a second, slow at both ends.
 */
export const reset = roundArrow('arrow', 30, 'soft');

/** Screens recolour the layer of this name. */
export const headerLoading = roundArrow('ZOR-icon-Reset Outlines', 60, 'even');
