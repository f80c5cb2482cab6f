/** The few parts of the Lottie format that our animations are made of. Lists go from top to bottom. */

export type Point = [x: number, y: number];
export type Value = number | number[];
export type Colour = `#${string}` | [red: number, green: number, blue: number];
type Shape = { ty: string; nm?: string } & Record<string, unknown>;
export type Animated = { a: 0; k: unknown } | { a: 1; k: unknown[] };

const list = (value: Value) => (Array.isArray(value) ? value : [value]);

export const still = (value: Value): Animated => ({ a: 0, k: value });

const EASINGS = {
  even: { o: { x: [0], y: [0] }, i: { x: [1], y: [1] } },
  soft: { o: { x: [0.33], y: [0] }, i: { x: [0.67], y: [1] } },
  falling: { o: { x: [0.6], y: [0.1] }, i: { x: [1], y: [1] } },
};

/** [frame, value] in order; the value moves from each one to the next. */
export const keyframes = (
  moments: [frame: number, value: Value][],
  easing: keyof typeof EASINGS = 'soft',
): Animated => ({
  a: 1,
  k: moments.map(([t, value], index) => ({
    t,
    s: list(value),
    ...(index < moments.length - 1 && EASINGS[easing]),
  })),
});

const animated = (value: Value | Animated) =>
  typeof value === 'number' || Array.isArray(value) ? still(value) : value;

export type Placement = {
  position?: Point | Animated;
  anchor?: Point;
  /** Per cent. */
  scale?: Point | Animated;
  /** Degrees, clockwise. */
  rotation?: number | Animated;
  /** Per cent. */
  opacity?: number | Animated;
};

const transform = ({ position, anchor, scale, rotation, opacity }: Placement) => ({
  p: animated(position ?? [0, 0]),
  a: animated(anchor ?? [0, 0]),
  s: animated(scale ?? [100, 100]),
  r: animated(rotation ?? 0),
  o: animated(opacity ?? 100),
});

export const circle = (radius: number, centre: Point = [0, 0]): Shape => ({
  ty: 'el',
  nm: 'circle',
  p: still(centre),
  s: still([radius * 2, radius * 2]),
});

type Outline = { c: boolean; v: Point[]; i: Point[]; o: Point[] };

const rounded = (points: Point[]) =>
  points.map((point) => point.map((part) => Number(part.toFixed(1))));

const outlineShape = ({ c, v, i, o }: Outline): Shape => ({
  ty: 'sh',
  nm: 'outline',
  ks: { a: 0, k: { c, v: rounded(v), i: rounded(i), o: rounded(o) } },
});

export const polygon = (points: Point[], closed = true): Shape => {
  const straight = points.map((): Point => [0, 0]);
  return outlineShape({ c: closed, v: points, i: straight, o: straight });
};

/** SVG path data, absolute commands M L H V C Q Z only; one shape for each M. */
export const path = (data: string): Shape[] => {
  const outlines: Outline[] = [];
  let from: Point = [0, 0];
  const add = (point: Point, leaving: Point = from, arriving: Point = point) => {
    const outline = outlines[outlines.length - 1];
    outline.o[outline.o.length - 1] = [leaving[0] - from[0], leaving[1] - from[1]];
    outline.v.push(point);
    outline.i.push([arriving[0] - point[0], arriving[1] - point[1]]);
    outline.o.push([0, 0]);
    from = point;
  };
  const between = (a: Point, b: Point): Point => [
    a[0] + ((b[0] - a[0]) * 2) / 3,
    a[1] + ((b[1] - a[1]) * 2) / 3,
  ];
  for (const [, command, rest] of data.matchAll(/([MLHVCQZ])([^A-Z]*)/g)) {
    const n = (rest.match(/-?(\d*\.\d+|\d+)/g) ?? []).map(Number);
    if (command === 'M') {
      from = [n[0], n[1]];
      outlines.push({ c: false, v: [from], i: [[0, 0]], o: [[0, 0]] });
    }
    if (command === 'L') for (let at = 0; at < n.length; at += 2) add([n[at], n[at + 1]]);
    if (command === 'H') add([n[0], from[1]]);
    if (command === 'V') add([from[0], n[0]]);
    if (command === 'C') {
      for (let at = 0; at < n.length; at += 6) {
        add([n[at + 4], n[at + 5]], [n[at], n[at + 1]], [n[at + 2], n[at + 3]]);
      }
    }
    if (command === 'Q') {
      const control: Point = [n[0], n[1]];
      const end: Point = [n[2], n[3]];
      add(end, between(from, control), between(end, control));
    }
    if (command === 'Z') outlines[outlines.length - 1].c = true;
  }
  return outlines.map(outlineShape);
};

/** Parts from 0 to 1, rounded up because players cut off what is left of a step. */
export const rgb = (colour: Colour) =>
  typeof colour === 'string'
    ? [1, 3, 5].map((at) => Math.ceil((parseInt(colour.slice(at, at + 2), 16) / 255) * 1000) / 1000)
    : colour;

export const fill = (colour: Colour, evenOdd = false): Shape => ({
  ty: 'fl',
  nm: 'fill',
  c: still([...rgb(colour), 1]),
  o: still(100),
  r: evenOdd ? 2 : 1,
});

export const stroke = (colour: Colour, width: number, end: 'round' | 'butt' = 'round'): Shape => ({
  ty: 'st',
  nm: 'stroke',
  c: still([...rgb(colour), 1]),
  o: still(100),
  w: still(width),
  lc: end === 'round' ? 2 : 1,
  lj: 2,
});

/** Draws only this part of the outlines above it, in per cent of their length. */
export const trim = (start: number | Animated, end: number | Animated): Shape => ({
  ty: 'tm',
  nm: 'part',
  s: animated(start),
  e: animated(end),
  o: still(0),
  m: 1,
});

export type Layer = {
  ty: number;
  nm: string;
  ks: ReturnType<typeof transform>;
} & Record<string, unknown>;

export const group = (name: string, shapes: Shape[], placement: Placement = {}): Shape => ({
  ty: 'gr',
  nm: name,
  it: [...shapes, { ty: 'tr', ...transform(placement) }],
});

export const shapeLayer = (name: string, shapes: Shape[], placement: Placement = {}): Layer => ({
  ty: 4,
  nm: name,
  ks: transform(placement),
  shapes,
});

/** Text in the font and size of `document`; a layer with frames of its own keeps to them. */
export const textLayer = (
  name: string,
  document: Record<string, unknown>,
  placement: Placement,
  [ip, op]: [ip: number, op: number],
): Layer => ({
  ty: 5,
  nm: name,
  ks: transform(placement),
  t: {
    d: { k: [{ s: document, t: 0 }] },
    p: {},
    m: { g: 1, a: still([0, 0]) },
    a: [],
  },
  ip,
  op,
});

export type Drawing = {
  width: number;
  height: number;
  frames: number;
  /** Frames a second. */
  rate?: number;
  layers: Layer[];
};

/** Layers outlive the animation by a few frames, or its last frame could be empty. */
const SPARE_FRAMES = 5;

/** Numbers the layers from the top and adds what every layer needs. */
export const stacked = (layers: Layer[]) =>
  layers.map((layer, index) => ({ ddd: 0, ind: index + 1, sr: 1, ao: 0, st: 0, bm: 0, ...layer }));

export const animation = ({ width, height, frames, rate = 60, layers }: Drawing) => ({
  v: '5.7.4',
  fr: rate,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  ddd: 0,
  assets: [],
  layers: stacked(layers.map((layer) => ({ ...layer, ip: 0, op: frames + SPARE_FRAMES }))),
});
