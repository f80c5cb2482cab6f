import { disc, fine, flat, ink, line, oval, shape } from './svg';

/** Bites of food, each about 32 across, around their own middle. */

const slab = 'M-17-6Q0-13 16-7Q21 1 15 8Q0 13-16 8Q-21 1-17-6z';

export const chicken = fine(shape(slab, ink.golden), line('M-8-7L-4 8M3-9L7 8', ink.crust, 3.5));

export const beef = fine(
  shape('M-13-10L3-13L15-6L14 8L0 13L-14 8z', ink.meat),
  line('M-6-4L4-6M-3 4L5 4', ink.meatLight, 3.5),
);

export const pork = fine(
  shape('M-24 4Q-16-10-4-6Q8-14 25-5Q20 2 22 7Q8 4 0 10Q-14 6-24 4z', ink.pork),
  line('M-14 1Q-4-2 4-2T17-3M-4 5Q4 2 12 2', '#f4b08c', 3),
);

export const fish = fine(
  shape('M-18-3Q-12-12 2-11Q16-10 19 0Q14 11-1 11Q-15 10-18-3z', ink.golden),
  shape('M3-11Q16-10 19 0Q14 11 3 11Q8 0 3-11z', ink.white),
  line('M-11-2L-7-4M-8 5L-4 4', ink.crust, 3),
);

export const bean = fine(oval(12, 8.5, ink.bean), line('M-5-3Q-1-5 3-4', '#c99a8c', 3));

export const rice = fine(
  shape('M-14 2Q-13-10 0-11T15 1Q12 12 0 11T-14 2z', ink.white),
  line('M-6-3L-2-5M3-2L7 0M-5 5L0 5', ink.grey, 3),
);

export const leaf = fine(
  shape('M-18 3Q-17-6-10-6Q-8-14 0-11Q8-15 11-7Q19-6 17 3Q12 12 0 10Q-13 13-18 3z', ink.leaf),
  line('M-9 3Q0-1 9 2', ink.leafDark, 3),
);

export const tomato = fine(
  shape('M-10-8L9-10L12 7L-8 10z', ink.tomato),
  line('M-4-3L3-4', '#ff9a86', 3),
);

export const sweetcorn = fine(
  shape('M-7-5Q0-11 7-5Q8 7 0 8Q-8 7-7-5z', ink.yellow),
  line('M-2-3L1-4', ink.white, 2.5),
);

export const guacamole = fine(
  shape('M-22 6Q-25-6-13-9Q-7-19 6-14Q20-15 21-3Q27 9 13 13Q0 19-10 13Q-20 14-22 6z', ink.avocado),
  line('M-10-1Q0-9 10-2M-5 7Q3 2 9 7', ink.leafDark, 3),
);

export const jalapeno = fine(disc(9, ink.leaf), flat(disc(4, ink.avocado)));

export const cream = fine(
  shape('M-15 4Q-17-7-5-8Q3-15 10-6Q19-2 13 7Q2 13-9 10Q-14 9-15 4z', ink.white),
);

export const chip = fine(
  shape('M-19 12Q-21 8-3-15Q1-18 4-14L20 9Q21 14 16 14Q0 10-15 15Q-19 15-19 12z', ink.yellow),
  line('M-5 4L-3 2M4 7L6 5M1-5L2-6', ink.crust, 3),
);

export const nugget = fine(
  shape('M-18 2Q-20-9-8-11Q1-17 10-10Q21-7 18 4Q16 13 4 12Q-8 16-14 10Q-18 8-18 2z', ink.golden),
  line('M-8-3L-5-5M4-4L8-3M-3 5L1 4', ink.crust, 3.5),
);

export const bacon =
  line('M-34 6Q-22-12-8 0T16 0T34-8', ink.dark, 21) +
  line('M-34 6Q-22-12-8 0T16 0T34-8', '#c8402c', 14) +
  line('M-34 6Q-22-12-8 0T16 0T34-8', '#ffd9b8', 5);

export const friedEgg =
  shape(
    'M-30 4Q-34-16-14-20Q2-34 18-22Q36-18 32 2Q34 22 12 22Q-4 32-16 20Q-30 18-30 4z',
    ink.white,
  ) +
  disc(12, ink.yellow) +
  flat(disc(3.5, ink.white, -4, -4));

export const lemonSlice = fine(
  disc(15, ink.yellow),
  flat(disc(10.5, ink.pale)),
  line('M-9 0H9M-4.5-8L4.5 8M4.5-8L-4.5 8', ink.yellow, 2.5),
);

export const orangeSlice = fine(
  disc(16, ink.orange),
  flat(disc(11, '#ffc873')),
  line('M-10 0H10M-5-8.500L5 8.500M5-8.500L-5 8.500', ink.orange, 2.5),
);

export const strawberry = fine(
  shape('M0 15Q-15 4-12-6Q-6-12 0-8Q6-12 12-6Q15 4 0 15z', ink.tomato),
  line('M-5-1L-5 1M4-1L4 1M0 6L0 7', ink.pale, 3),
  shape('M-8-9L0-7L8-9L3-13L0-17L-3-13z', ink.leaf),
);

export const blueberry = fine(disc(8, ink.purple), line('M-2-3L2-3', '#c9a5dd', 3));

export const melon = fine(shape('M-12-9L10-11L13 8L-9 11z', '#ffb26b'));

export const ice = fine(
  shape('M-11-10H10Q13-10 13-7V9Q13 12 10 12H-10Q-13 12-13 9V-8z', ink.white),
  line('M-6-4H0', ink.grey, 3),
);
