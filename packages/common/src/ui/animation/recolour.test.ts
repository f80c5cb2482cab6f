/*
 * Tests that recolouring paints the wanted layers in a copy and leaves the source untouched.
 */
import { animations } from '../artwork/animations';
import { copyInColour } from './recolour';

/**
 * Collects each different colour that is not animated (`"a":0`) from the JSON, so a set of only
 * `RED` means that none of these kept its old colour.
 */
const colours = (data: unknown) =>
  new Set(
    [...JSON.stringify(data).matchAll(/"c":\{"a":0,"k":(\[[^\]]+\])/g)].map(([, colour]) => colour),
  );
const RED = '[1,0,0,1]';

it.each([
  ['the spinner', animations.spinner, undefined],
  ['the reset arrow', animations.reset, undefined],
  ['the layer of the loyalty header', animations.header_loading, 'ZOR-icon-Reset Outlines'],
])('paints %s in a copy', (_, source, layer) => {
  const before = JSON.stringify(source);
  expect(colours(copyInColour(source, '#ff0000', layer))).toEqual(new Set([RED]));
  expect(JSON.stringify(source)).toBe(before);
});

it('leaves layers of other names as they are', () => {
  const copy = copyInColour(animations.header_loading, '#ff0000', 'another layer');
  expect(copy).toEqual(animations.header_loading);
});
