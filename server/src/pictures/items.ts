import { bean, chicken, leaf, rice, sweetcorn, tomato } from './pieces';
import { at, disc, fine, flat, ink, line, oval, shape, spread } from './svg';

/** Things that stand on their origin, drawn from the side. From above they are shown lying. */

const paper = 'M-44-78L-30-88L-15-78L0-88L15-78L30-88L44-78L37-6Q36 0 30 0H-30Q-36 0-37-6z';

const wrapPaper =
  shape(paper, ink.yellow) + line('M-41-54H41M-39-32H39', ink.white, 7) + shape(paper, 'none');

/** A cut burrito: its filling shows. 88 × 150. */
export const burrito = [
  shape('M-37-60V-124Q-37-140 0-140T37-124V-60z', ink.tortilla),
  line('M-22-96L-18-102M16-92L20-98', ink.toast, 6),
  oval(37, 22, ink.tortilla, 0, -128),
  flat(oval(28, 15, ink.white, 0, -128)),
  spread(
    [chicken, leaf, tomato, bean, sweetcorn, rice],
    [
      [-13, -132, 10, 0.76],
      [12, -135, -10, 0.72],
      [3, -123, 20, 0.72],
      [-11, -120, 0, 0.72],
      [19, -125, 0, 0.8],
    ],
  ),
  wrapPaper,
].join('');

/** 150 × 90. */
export const taco = [
  shape('M-66-14Q-62-84 8-84Q72-80 76-14z', ink.toast),
  spread(
    [leaf, tomato, chicken],
    [
      [-62, -36, -60],
      [-48, -62, -40],
      [-24, -80, -20, 1.1],
      [4, -88, 0],
      [30, -84, 16, 1.1],
      [54, -66, 44],
      [68, -42, 60],
      [-36, -70, -30],
      [18, -86, 10],
    ],
  ),
  shape('M-76 0Q-76-72 0-74Q76-72 76 0Q76 4 70 4H-70Q-76 4-76 0z', ink.yellow),
  line('M-44-20L-40-26M-14-44L-8-48M20-22L26-26M40-44L44-40M-30-50L-26-54M0-14L4-14', ink.crust, 5),
].join('');

/** 110 × 100: a folded wedge with its melted filling. */
export const quesadilla = [
  shape('M-62-18Q-50-2-40-12Q-28 8-16-10Q-2 10 12-10Q26 6 38-12Q52 0 62-18z', ink.yellow),
  shape('M-66-18Q-60-28-4-98Q0-102 4-98L66-24Q70-14 60-14Q0-2-60-12Q-68-12-66-18z', ink.tortilla),
  line('M-30-28L-18-42M-4-24L14-46M22-26L32-38M-8-56L4-70', ink.toast, 7),
].join('');

const fry = (height: number) =>
  fine(shape(`M-6 0V-${height}H6V0z`, ink.yellow), line(`M2-${height - 8}V-20`, ink.pale, 3));

/** 90 × 130. */
export const fries = [
  spread(
    [fry(70), fry(84), fry(62), fry(78)],
    [
      [-30, -40, -14],
      [-18, -40, -6],
      [-6, -40, 3],
      [8, -40, -4],
      [20, -40, 8],
      [32, -40, 15],
      [-25, -36, -2],
      [1, -36, -9],
      [14, -36, 4],
      [26, -36, 2],
    ],
  ),
  shape('M-46-72Q0-48 46-72L36-4Q35 0 30 0H-30Q-35 0-36-4z', ink.white),
  flat(shape('M-43-48Q0-26 43-48L40-30Q0-8-40-30z', ink.yellow)),
  shape('M-46-72Q0-48 46-72L36-4Q35 0 30 0H-30Q-35 0-36-4z', 'none'),
].join('');

const churro = [
  shape('M-10 0V-92Q-10-102 0-102T10-92V0z', ink.toast),
  line('M-3-6V-90M4-6V-90', ink.crust, 3),
  flat(
    disc(2, ink.white, -6, -80),
    disc(2, ink.white, 1, -62),
    disc(2, ink.white, 7, -84),
    disc(2, ink.white, 0, -44),
  ),
].join('');

/** 130 × 140: four sticks in paper beside their chocolate. */
export const churros = [
  spread(
    [churro],
    [
      [-34, -34, -16],
      [-14, -36, -5],
      [6, -36, 5],
      [26, -34, 15],
    ],
  ),
  shape('M-50-62L-36-70L-20-62L-4-70L12-62L28-70L42-62L26-4Q25 0 20 0H-28Q-33 0-34-4z', ink.yellow),
  line('M-42-38H34M-38-18H30', ink.white, 7),
  shape('M-50-62L-36-70L-20-62L-4-70L12-62L28-70L42-62L26-4Q25 0 20 0H-28Q-33 0-34-4z', 'none'),
].join('');

export const chocolateDip =
  oval(27, 9, ink.cocoa, 0, -30) +
  shape('M-27-30Q-24-20 0-19T27-30L21-3Q20 0 16 0H-16Q-20 0-21-3z', ink.white);

/** 80 × 160, with lid and straw. */
export const softDrink = [
  line('M4-112L12-158H28', ink.dark, 11),
  line('M4-112L12-158H28', ink.white, 4),
  shape('M-36-108H36L28-4Q27 0 22 0H-22Q-27 0-28-4z', ink.yellow),
  shape('M-34-84H34L31-44H-31z', ink.white),
  at(lemon(), 0, -64),
  shape('M-42-108Q-42-120-32-120H32Q42-120 42-108Q42-104 38-104H-38Q-42-104-42-108z', ink.white),
].join('');

function lemon(): string {
  return fine(
    disc(13, ink.yellow),
    line('M-7 0H7M-3.500-6L3.500 6M3.500-6L-3.500 6', ink.white, 2.5),
  );
}

/** 64 × 150, a bottle. */
export const juice = [
  shape('M-14-126H14V-108Q32-98 32-78V-8Q32 0 24 0H-24Q-32 0-32-8V-78Q-32-98-14-108z', ink.orange),
  flat(shape('M-22-76Q-20-90-10-96V-84Q-14-82-14-74V-12H-22z', '#ffc873')),
  shape('M-32-66H32V-26H-32z', ink.white),
  at(
    fine(disc(13, ink.orange), line('M-7 0H7M-3.500-6L3.500 6M3.500-6L-3.500 6', ink.white, 2.5)),
    0,
    -46,
  ),
  shape('M-17-142H17V-124H-17z', ink.yellow),
].join('');

const steam = line('M-14 0Q-22-12-14-22T-14-42M12 0Q4-12 12-22T12-42', ink.dark, 4);

/** 90 × 170, a paper cup with its steam. */
export const coffee = [
  at(steam, 0, -128),
  shape('M-36-98H36L27-4Q26 0 21 0H-21Q-26 0-27-4z', ink.white),
  shape('M-34-78H34L29-28H-29z', ink.toast),
  at(coffeeBean(), 0, -53, 30),
  shape(
    'M-43-98Q-43-106-36-106L-32-118H32L36-106Q43-106 43-98Q43-94 39-94H-39Q-43-94-43-98z',
    ink.dark,
  ),
].join('');

function coffeeBean(): string {
  return fine(oval(9, 13, ink.cocoa), line('M0-10Q5-4 0 0T0 10', ink.milk, 3));
}

/** 80 × 124, to keep and refill. */
export const keepCup = [
  shape('M-36-98H36L27-4Q26 0 21 0H-21Q-26 0-27-4z', ink.yellow),
  shape('M-34-74H34L30-36H-30z', ink.dark),
  at(brandSign(0.8), 0, -55),
  shape(
    'M-42-98Q-42-108-34-108H-10Q-10-118 0-118H14Q20-118 20-108H34Q42-108 42-98Q42-94 38-94H-38Q-42-94-42-98z',
    ink.white,
  ),
].join('');

/** Three bars that lean on each other: the sign of the chain. */
function brandSign(scale: number): string {
  return at(
    flat(shape('M-12-14H14L13-7H-13zM4-5.500H13L-4 5.500H-13zM-13 7H13L12 14H-14z', ink.yellow)),
    0,
    0,
    0,
    scale,
  );
}

/** 110 × 150. */
export const tote = [
  line('M-26-96V-124Q-26-146 0-146T26-124V-96', ink.dark, 13),
  line('M-26-96V-124Q-26-146 0-146T26-124V-96', ink.white, 6),
  shape('M-52-104H52L56-6Q56 0 50 0H-50Q-56 0-56-6z', ink.white),
  line('M-26-104V-90M26-104V-90'),
  shape('M-16-84H16L32-68V-36L16-20H-16L-32-36V-68z', ink.dark),
  at(brandSign(1.5), 0, -52),
].join('');

/** 130 × 130, a lunch box with a face. */
export const kidsBox = [
  line('M-24-92V-112Q-24-122-14-122H14Q24-122 24-112V-92', ink.dark, 13),
  line('M-24-92V-112Q-24-122-14-122H14Q24-122 24-112V-92', ink.white, 6),
  shape('M-62-70L-40-98H40L62-70z', ink.white),
  shape('M-62-70H62V-6Q62 0 56 0H-56Q-62 0-62-6z', ink.yellow),
  flat(disc(6, ink.dark, -20, -44), disc(6, ink.dark, 20, -44)),
  line('M-22-26Q0-6 22-26'),
  flat(disc(7, '#ff9f6b', -38, -30), disc(7, '#ff9f6b', 38, -30)),
].join('');

/** 60 × 160 upright, from the side or lying. */
export const cornCob = [
  shape('M-30-50Q-34-136 0-146Q34-136 30-50Q28-16 0-14T-30-50z', ink.yellow),
  line('M-14-134V-30M0-142V-30M14-134V-30M-28-112H28M-30-94H30M-31-76H31M-30-58H30', ink.crust, 3),
  shape('M-32-66Q-44-30-22-6Q-6 4 0-8Q-24-24-32-66z', ink.leaf),
  shape('M32-66Q44-30 22-6Q6 4 0-8Q24-24 32-66z', ink.leaf),
  shape('M-30-52Q-20-4 0 0Q20-4 30-52Q14-40 0-20Q-14-40-30-52z', ink.leafDark),
].join('');

/** 120 × 70, lying on the table. */
export const hashBrown = [
  shape('M-60-30Q-66-62-30-62Q0-70 34-62Q66-60 60-28Q62 0 30-1Q0 6-34 0Q-62 0-60-30z', ink.golden),
  line(
    'M-38-42L-26-48M-8-46L4-42M24-48L36-42M-40-22L-30-18M-12-26L0-20M20-20L34-26M-2-58L8-56M-18-10L-8-12',
    ink.crust,
    5,
  ),
].join('');

const appleWedge = [
  shape('M-34-10Q-30 20 0 22Q30 20 34-10Q0 4-34-10z', ink.tomato),
  shape('M-34-10Q0-26 34-10Q26 10 0 11T-34-10z', ink.pale),
  flat(oval(3, 5, ink.cocoa, -6, -4), oval(3, 5, ink.cocoa, 6, -4)),
].join('');

export const appleSlices = spread(
  [appleWedge],
  [
    [-30, -28, -34],
    [30, -26, 28],
    [0, 4, -6],
    [-26, 36, 18],
    [32, 34, -24],
  ],
);

export const apple = [
  shape(
    'M0-84Q-22-98-44-82Q-62-62-48-28Q-36 2-16 0Q0-6 16 0Q36 2 48-28Q62-62 44-82Q22-98 0-84z',
    ink.tomato,
  ),
  line('M-34-60Q-34-70-26-74', '#ff9a86', 6),
  line('M0-84Q0-100 8-108'),
  shape('M6-96Q18-116 38-106Q28-88 6-96z', ink.leaf),
].join('');

export const avocado = [
  shape('M0-92Q22-90 28-62Q46-46 44-28Q38 0 0 0T-44-28Q-46-46-28-62Q-22-90 0-92z', ink.leafDark),
  flat(
    shape('M0-82Q14-80 19-58Q36-42 34-28Q30-9 0-9T-34-28Q-36-42-19-58Q-14-80 0-82z', ink.avocado),
  ),
  disc(16, ink.cocoa, 0, -32),
].join('');
