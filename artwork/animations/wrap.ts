/*
 * Draws the wrap that other animations place, move and give a face. The paper's outline lies over
 * the stripes and the fill, so the same path is used twice. Marks on the bread can be exchanged;
 * without them a fold and flecks appear.
 */
import { fill, group, path, type Placement, stroke } from './lottie';

const DARK = '#171717';
const paper =
  'M-37 -2L-25 -10L-13 -2L0 -10L13 -2L25 -10L37 -2L31 58C30 66 24 70 16 70H-16C-24 70 -30 66 -31 58Z';

/**
 * Only the fold follows the outline's width; the flecks stay 4 wide.
 */
const foldAndFlecks = (outline: number) => [
  group('fold', [...path('M-31 -22C-12 -16 16 -26 29 -50'), stroke(DARK, outline)]),
  group('flecks', [...path('M-14 -52L-9 -56M2 -40L7 -44M-18 -36L-14 -39'), stroke('#e0e0e0', 4)]),
];

/** Our wrap, 74 × 140 around its middle, upright. Small ones need a wider outline. */
export const wrap = (
  placement: Placement = {},
  outline = 4,
  marksOnBread = foldAndFlecks(outline),
) =>
  group(
    'wrap',
    [
      group('paper outline', [...path(paper), stroke(DARK, outline)]),
      group('stripes', [...path('M-35 17H35M-33 36H33'), stroke('#ffffff', 6, 'butt')]),
      group('paper', [...path(paper), fill('#ffd204')]),
      ...marksOnBread,
      group('bread', [
        ...path('M-31 20V-34C-31 -60 -18 -70 0 -70C18 -70 31 -60 31 -34V20Z'),
        stroke(DARK, outline),
        fill('#ffffff'),
      ]),
    ],
    placement,
  );
