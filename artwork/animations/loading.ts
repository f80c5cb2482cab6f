import { animation, group, keyframes, polygon, shapeLayer, stroke } from './lottie';
import { wrap } from './wrap';

const FRAMES = 90;

const flight = keyframes([
  [0, [120, 84]],
  [FRAMES / 2, [126, 70]],
  [FRAMES, [120, 84]],
]);
const tilt = keyframes([
  [0, 72],
  [FRAMES / 2, 62],
  [FRAMES, 72],
]);

/** A line that the wind carries away to the left, twice in each round. */
const speedLine = (y: number, length: number, start: number) => {
  const half = FRAMES / 2;
  const passes = [start, start + half].flatMap((frame) => [frame, frame + 30]);
  return shapeLayer(
    `speed line ${y}`,
    [
      group('line', [
        polygon(
          [
            [0, 0],
            [length, 0],
          ],
          false,
        ),
        stroke('#ffd204', 5),
      ]),
    ],
    {
      position: keyframes(
        passes.map((frame, index) => [frame, [index % 2 ? 6 : 44, y]]),
        'even',
      ),
      opacity: keyframes(
        passes.flatMap((frame, index) =>
          index % 2
            ? [[frame, 0]]
            : [
                [frame, 0],
                [frame + 8, 100],
              ],
        ),
        'even',
      ),
    },
  );
};

export const loading = animation({
  width: 200,
  height: 200,
  frames: FRAMES,
  layers: [
    shapeLayer('flying wrap', [wrap()], { position: flight, rotation: tilt, scale: [80, 80] }),
    speedLine(50, 30, 7),
    speedLine(82, 44, 14),
    speedLine(112, 28, 0),
  ],
});
