/*
 * Shows two lines of text one after the other, each sliding in over a black shadow. The letters
 * travel with the animation as outlines, collected from both texts. The layers bring their own
 * first and last frames, so they are only numbered by `stacked`; `animation` would overwrite those
 * frames.
 */
import { titleLetter } from './lettering';
import { type Colour, keyframes, path, type Placement, rgb, stacked, textLayer } from './lottie';

const SIZE = 28;
const YELLOW = '#ffd204';
const BLACK = '#000000';
const LAST_FRAME = 254;
/** How far a text slides while it comes or goes. */
const SLIDE = 15;

const connecting = 'CONNECTING TO ZOR...';
const processing = 'PROCESSING YOUR ORDER...';

/**
 * With x = 63 the text fades in up to 78, rests there until frame 76 and fades out towards 93. It
 * is invisible at frame 85, before its layer ends at 86.
 */
const connectingMoves = (x: number, y: number): Placement => ({
  opacity: keyframes([
    [0, 0],
    [10, 100],
    [76, 100],
    [85, 0],
  ]),
  position: keyframes([
    [0, [x, y]],
    [10, [x + SLIDE, y]],
    [76, [x + SLIDE, y]],
    [85, [x + 2 * SLIDE, y]],
  ]),
});

/**
 * This text has no way out: it stays at x + 15 until the animation ends.
 */
const processingMoves = (x: number, y: number): Placement => ({
  opacity: keyframes([
    [87, 0],
    [97, 100],
  ]),
  position: keyframes([
    [87, [x, y]],
    [97, [x + SLIDE, y]],
  ]),
});

/**
 * `f` has to match an `fName` in the font list below, or the player can't find the font.
 */
const document = (text: string, colour: Colour) => ({
  s: SIZE,
  f: 'Dazo-Bold',
  t: text,
  j: 0,
  tr: 0,
  lh: 33.6,
  ls: 0,
  fc: rgb(colour),
});

/** Phones without these outlines take the installed font. */
const letters = [...new Set(connecting + processing)].sort().map((letter) => {
  const { outline, width } = titleLetter(letter);
  // A space has no outline and gives an empty list; its entry still needs the width, which keeps
  // the words apart.
  const shapes = path(outline);
  return {
    ch: letter,
    size: SIZE,
    style: 'Bold',
    w: width,
    data: shapes.length > 0 ? { shapes: [{ ty: 'gr', nm: letter, it: shapes }] } : {},
    fFamily: 'Dazo',
  };
});

// Each text stands over a black copy, its shadow.
const layers = [
  textLayer(processing, document(processing, YELLOW), processingMoves(33, 463), [87, LAST_FRAME]),
  textLayer(`${processing} 2`, document(processing, BLACK), processingMoves(34.5, 464.5), [
    87,
    LAST_FRAME,
  ]),
  textLayer(
    'Connecting to ZOR... 2',
    document(connecting, YELLOW),
    connectingMoves(63, 463),
    [0, 86],
  ),
  textLayer(
    'Connecting to ZOR...',
    document(connecting, BLACK),
    connectingMoves(64.5, 464.5),
    [0, 86],
  ),
];

export const orderProcessing = {
  v: '5.6.5',
  fr: 30,
  ip: 1,
  op: LAST_FRAME,
  w: 360,
  h: 760,
  nm: 'Comp 1',
  ddd: 0,
  assets: [],
  fonts: {
    list: [{ fName: 'Dazo-Bold', fFamily: 'Dazo', fStyle: 'Bold', ascent: 72.6333618164062 }],
  },
  layers: stacked(layers),
  markers: [],
  chars: letters,
};
