import menu from '../seed/menu.json';
import { pictureOf } from './index';

it('draws every picture of the menu, and a plate for any other name', () => {
  const names = new Set(JSON.stringify(menu).match(/(?<=\/images\/)[\w-]+(?=\.svg)/g));
  expect(names.size).toBe(62);
  const plates = [pictureOf('unheard-of'), pictureOf('unheard-of-wide')];
  for (const name of names) expect(plates).not.toContain(pictureOf(name));
  expect(pictureOf('constructor')).toBe(plates[0]);
});
