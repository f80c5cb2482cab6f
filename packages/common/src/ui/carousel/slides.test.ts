/*
 * Checks that slideAt wraps at both ends: -7 of 5 gives -2, then 3.
 */
import { slideAt } from './slides';

it.each([
  [0.4, 5, 0],
  [0.5, 5, 1],
  [4.6, 5, 0],
  [-0.6, 5, 4],
  [-7, 5, 3],
  [12, 5, 2],
])('at position %d of %d slides the nearest is %d', (position, count, slide) =>
  expect(slideAt(position, count)).toBe(slide),
);
