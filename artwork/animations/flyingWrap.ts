import {
  type Colour,
  group,
  keyframes,
  path,
  type Point,
  shapeLayer,
  stroke,
  trim,
} from './lottie';
import { wrap } from './wrap';

export const FLIGHT_FRAMES = 90;

/** The wind passes this often in one flight. */
const GUSTS = 2;
const GUST_FRAMES = FLIGHT_FRAMES / GUSTS;

/** A line that shoots out to the left and is gone again; all of it within one gust. */
const speedLine = (from: Point, length: number, start: number, colour: Colour, width: number) => {
  // While both ends stand at the same place, nothing shows: there the line jumps back.
  const passing = (leaves: number, arrives: number) =>
    keyframes(
      Array.from({ length: GUSTS }, (_, gust) => gust * GUST_FRAMES).flatMap((gust) => [
        [gust + leaves, 0],
        [gust + arrives, 100],
        [gust + GUST_FRAMES - 1, 100],
        [gust + GUST_FRAMES, 0],
      ]),
      'even',
    );
  return group(`speed line ${start}`, [
    ...path(`M${from[0]} ${from[1]}H${from[0] - length}`),
    trim(passing(start + 11, start + 24), passing(start, start + 12)),
    stroke(colour, width),
  ]);
};

export type Flight = {
  middle: Point;
  /** Per cent; the wrap itself is 140 long. */
  size: number;
  outline?: number;
  lineColour: Colour;
};

export const flyingWrap = ({ middle, size, outline = 4, lineColour }: Flight) => {
  const half = FLIGHT_FRAMES / 2;
  const line = (from: Point, length: number, start: number) =>
    speedLine(from, length, start, lineColour, outline * 1.5);
  return shapeLayer(
    'flying wrap',
    [
      wrap(
        {
          position: keyframes([
            [0, [0, 7]],
            [half, [7, -7]],
            [FLIGHT_FRAMES, [0, 7]],
          ]),
          rotation: keyframes([
            [0, 70],
            [half * 0.6, 60],
            [half * 1.4, 64],
            [FLIGHT_FRAMES, 70],
          ]),
        },
        outline,
      ),
      line([-46, -34], 66, 13),
      line([-70, -8], 52, 0),
      line([-72, 20], 48, 19),
      line([-54, 46], 60, 7),
    ],
    { position: middle, scale: [size, size] },
  );
};
