import { anyPlate, menuPictures } from './menuPictures';
import { scenes } from './scenes';
import { at, burst, flat, ink, picture, shape } from './svg';

const fromAbove = (drawing: string): string =>
  picture(220, 176, flat(shape('M0 0H220V176H0z', ink.pale)) + at(drawing, 110, 88));

// A menu card shows only the middle 190 of the height, so the food stands there.
const fromTheSide = (drawing: string): string =>
  picture(
    390,
    328,
    [
      flat(shape('M0 0H390V328H0z', ink.yellow), at(shape(burst(190, 18), ink.pale), 195, 164)),
      shape('M-4 238H394V332H-4z', ink.white),
      at(drawing, 195, 252),
    ].join(''),
  );

const pictures = new Map([
  ...Object.entries(scenes),
  ...Object.entries(menuPictures).flatMap(([name, { above, side }]): [string, string][] => [
    [name, fromAbove(above)],
    [`${name}-wide`, fromTheSide(side)],
  ]),
]);

/** The SVG text of a picture; a plate when nobody has drawn that name. */
export const pictureOf = (name: string): string =>
  pictures.get(name) ??
  (name.endsWith('-wide') ? fromTheSide(anyPlate.side) : fromAbove(anyPlate.above));
