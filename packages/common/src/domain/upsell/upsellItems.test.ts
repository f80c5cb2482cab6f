/*
 * Runs the suggestion builder against the converted sample menu and reads back only the ids. Each
 * expectation therefore fixes both which configured entries come out and the order they come in.
 */
import { sampleMenu } from '../../../../../test/sampleMenu';
import { ConvertMenuStructure } from '../menu/convertMenu';
import type { UpsellConfig } from '../types/config';
import { convertToMenuSection, entryOf } from './upsellItems';

const { sections } = ConvertMenuStructure(sampleMenu());
const lunch = sections[1];

/**
 * Sorting runs across the three kinds: orders 1, 2 and 10 give 2504, 2102, 240, and 201 with order
 * 5 slips in before 240 once section 99 counts. Id 999999 has the lowest order yet appears in no
 * result.
 */
const configs: UpsellConfig[] = [
  {
    sectionId: lunch.id,
    categories: [{ id: 240, displayOrder: 10 }],
    products: [
      { id: 2504, displayOrder: 1 },
      { id: 999999, displayOrder: 0 },
    ],
    multiParts: [{ id: 2102, displayOrder: 2 }],
  },
  { sectionId: 99, categories: [{ id: 201, displayOrder: 5 }] },
];

const idsFor = (enabled: number[], section = lunch) =>
  convertToMenuSection(configs, section, enabled).map((item) => entryOf(item)?.id);

it('suggests what the configuration names for the active menu, in its order', () => {
  expect(idsFor([1])).toEqual([2504, 2102, 240]);
});

it('takes every entry while several menus are merged', () => {
  expect(idsFor([0, 1])).toEqual([2504, 2102, 201, 240]);
});

it('suggests an entry once when it stands in two tabs', () => {
  const twice = { ...lunch, subSections: [...lunch.subSections, ...lunch.subSections] };
  expect(idsFor([1], twice)).toEqual([2504, 2102, 240]);
});

// Product 2504 is now named with orders 1 and 3; the entry with order 1 stays.
it('suggests an entry once, at its first place, when several menus name it', () => {
  const both = [...configs, { sectionId: 98, products: [{ id: 2504, displayOrder: 3 }] }];
  const items = convertToMenuSection(both, lunch, [0, 1]);
  expect(items.map((item) => entryOf(item)?.id)).toEqual([2504, 2102, 201, 240]);
});
