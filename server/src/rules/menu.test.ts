/*
 * Checks the menu text made for two seeded Australian restaurants, one that serves breakfast and
 * one without breakfast and hot drinks. The helper parses the text as well, so a test can look at
 * the structure and search the raw JSON.
 */
import restaurants from '../seed/restaurants.json';
import { menuJson } from './menu';
import type { Restaurant } from './openingHours';

const menuOf = (name: string) => {
  const restaurant = restaurants.AU.find((entry) => entry.name === name) as Restaurant;
  const text = menuJson(restaurant, 4, 'http://phone:4010');
  return { text, menu: JSON.parse(text) };
};

it('gives breakfast its hours and the main menu the rest of the day', () => {
  const { menu, text } = menuOf('Airport Domestic');
  // Restaurant id and channel share one number: id 8 on channel 4 gives 8 * 10 + 4 = 84.
  expect(menu.menu.posMenuId).toBe(84);
  expect(menu.store.storeName).toBe('Airport Domestic');
  const hours = menu.sections.map((section: { tradingHours: object[] }) => section.tradingHours[0]);
  // toMatchObject ignores fields that are not listed, such as enabled.
  expect(hours).toMatchObject([
    { dayOfWeek: 'monday', timePeriods: [{ openTime: '06:00', endTime: '10:30' }] },
    {
      timePeriods: [
        { openTime: '00:00', endTime: '06:00' },
        { openTime: '10:30', endTime: '23:59' },
      ],
    },
  ]);
  expect(text).toContain('"http://phone:4010/images/burrito.svg"');
  expect(text).not.toContain('"/images/');
});

it('leaves out breakfast and hot drinks where there are none, in meals too', () => {
  const { menu, text } = menuOf('Ballarat');
  expect(menu.sections.map(({ title }: { title: string }) => title)).toEqual(['Lunch and Dinner']);
  expect(menu.sections[0].tradingHours[1]).toMatchObject({ enabled: false, timePeriods: [] });
  // This searches the whole text, so a hot drink left as a choice inside a meal would fail it too.
  expect(text).not.toContain('Flat White Regular');
});
