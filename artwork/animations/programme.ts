/*
 * Animates the programme's name in two ways, from the same letter outlines: as a header whose
 * letters jump up, and as a logo whose letters are written and then filled. A letter's index sets
 * its delay, 8 frames after the one before.
 */
import {
  animation,
  fill,
  group,
  keyframes,
  path,
  type Point,
  shapeLayer,
  stroke,
  trim,
} from './lottie';
import { programmeName } from './lettering';

const DARK = '#171717';
const YELLOW = '#ffd204';

/** Letters jump up one after the other. */
const jumpingLetter = (letter: string, index: number) => {
  // The fifth letter starts at 32 and rests at 68, within the 90 frames.
  const start = index * 8;
  // Letters grow from their foot. The steps of 17 fit the size and tracking given below and must
  // change with them.
  const foot: Point = [26 + index * 17, 42];
  return group(`letter ${index + 1}`, [...path(letter), fill(YELLOW), stroke(DARK, 5)], {
    anchor: foot,
    position: foot,
    scale: keyframes([
      [start, [0, 0]],
      [start + 16, [104, 112]],
      [start + 26, [101, 95]],
      [start + 36, [100, 100]],
    ]),
  });
};

/**
 * Reversed only after the indexes are given out: later letters lie on top but still jump later.
 */
export const programmeHeader = animation({
  width: 116,
  height: 50,
  frames: 90,
  layers: [shapeLayer('VORLA', programmeName(16, 41, 37, 0.02).map(jumpingLetter).reverse())],
});

/** A pen draws the edge of each letter, then the letter fills. */
const writtenLetter = (letter: string, index: number) => {
  // The fifth letter starts at 32 and is full at 54, before frame 60.
  const start = index * 8;
  return group(`letter ${index + 1}`, [
    group('face', [...path(letter), fill(YELLOW)], {
      opacity: keyframes([
        [start + 12, 0],
        [start + 22, 100],
      ]),
    }),
    group('pen line', [
      ...path(letter),
      trim(
        0,
        keyframes([
          [start, 0],
          [start + 18, 100],
        ]),
      ),
      stroke(YELLOW, 1),
    ]),
  ]);
};

export const programmeLogo = animation({
  width: 200,
  height: 30,
  frames: 60,
  layers: [shapeLayer('VORLA', programmeName(19, 27, 35, 0.03).map(writtenLetter))],
});
