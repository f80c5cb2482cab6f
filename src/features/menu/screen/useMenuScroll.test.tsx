import { renderHook } from '@testing-library/react-native';
import type { ScrollView } from 'react-native';

import { useMenuScroll } from './useMenuScroll';

const sections = ['Tacos', 'Sides', 'Drinks'].map((title, id) => ({ id, title, data: [] }));

/** A list whose sections are 1000 high each. */
function start(listHeight = 500) {
  const setActiveTab = jest.fn();
  const { result, rerender } = renderHook(
    (shown: typeof sections) => useMenuScroll(shown, 0, setActiveTab, () => {}),
    {
      initialProps: sections,
    },
  );
  const { scrollTo, listProps } = result.current;
  const scrolls = jest.fn();
  listProps.ref.current = { scrollTo: scrolls } as unknown as ScrollView;
  const layOut = (part: Parameters<typeof listProps.measure>[0], height: number) =>
    listProps.measure(part)({ nativeEvent: { layout: { width: 400, height } } } as never);
  const draw = (count: number) => {
    listProps.onContentSizeChange(400, count * 1000);
    sections.slice(0, count).forEach(({ id }) => layOut(`${id}`, 1000));
    if (count === sections.length) layOut('end', 30);
  };
  if (listHeight) layOut('list', listHeight);
  return {
    layOut,
    tab: () => setActiveTab.mock.lastCall?.[0],
    scrolls: () => scrolls.mock.calls.map(([{ y }]) => y),
    draw,
    resize: (height: number) => listProps.onContentSizeChange(400, height),
    show: rerender,
    jump: (sectionId: number) => scrollTo({ sectionId, itemIndex: 0 }),
    arriveAt: (y: number) =>
      listProps.onScroll({
        nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: listHeight } },
      } as never),
    touch: listProps.onPointerDown,
  };
}

it('goes to a section that is not drawn yet as the list grows', () => {
  const { tab, scrolls, draw, jump, arriveAt } = start();
  draw(1);
  jump(2);
  expect(scrolls()).toEqual([500]);
  arriveAt(500);
  draw(3);
  arriveAt(scrolls().at(-1));
  expect(scrolls()).toEqual([500, 1000, 2000]);
  arriveAt(1200);
  expect(tab()).toBe('Drinks');
});

it('goes nowhere before it is known how far the list can scroll', () => {
  const { scrolls, draw, jump, layOut } = start(0);
  draw(1);
  jump(2);
  layOut('list', 500);
  expect(scrolls()).toEqual([0, 500]);
});

it('goes on from the end of a list that became lower on the way', () => {
  const { scrolls, draw, jump, arriveAt, resize } = start();
  draw(1);
  jump(2);
  resize(996);
  arriveAt(496);
  draw(3);
  expect(scrolls().at(-1)).toBeGreaterThan(500);
});

it('leaves the tab to the customer who touches the list on the way', () => {
  const { tab, draw, jump, arriveAt, touch } = start();
  draw(3);
  jump(2);
  arriveAt(1200);
  touch();
  expect(tab()).toBe('Sides');
  arriveAt(900);
  expect(tab()).toBe('Tacos');
});

it('marks the tab in sight once the sections above it are laid out', () => {
  const { tab, draw, arriveAt } = start();
  draw(1);
  arriveAt(1200);
  draw(3);
  expect(tab()).toBe('Sides');
});

it.each([
  ['after a while without one', [[], sections], 'Tacos'],
  ['at once', [[{ id: 7, title: 'Breakfast', data: [] }, sections[2]]], 'Breakfast'],
])('begins at the top of another menu that comes %s', (_, menus, first) => {
  const { tab, scrolls, draw, show, jump, arriveAt } = start();
  draw(3);
  jump(2);
  arriveAt(2000);
  menus.forEach(show);
  expect([tab(), scrolls().at(-1)]).toEqual([first, 0]);
});

it('keeps the tab of a section that cannot reach the top', () => {
  const { tab, scrolls, draw, jump, arriveAt, touch } = start(1500);
  draw(3);
  jump(2);
  expect(scrolls()).toEqual([1500]);
  arriveAt(1500);
  touch();
  expect(tab()).toBe('Drinks');
});
