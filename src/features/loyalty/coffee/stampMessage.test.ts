/*
 * Checks how a stamp message is cut into lines, labels and small print. Each result is written as
 * a short string, so a row of the table shows the whole outcome at a glance.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';

import { parseStampMessage } from './stampMessage';

/** Labels in square brackets, small lines in round ones. */
const shown = (message: string) =>
  parseStampMessage(message).map(({ pieces, isSmall }) => {
    // The bar between pieces shows where a line was cut: "Get a |[FREE]| coffee" is three pieces.
    const line = pieces.map(({ text, isLabel }) => (isLabel ? `[${text}]` : text)).join('|');
    return isSmall ? `(${line})` : line;
  });

// These rows expect the phones' rule. Once the message holds a written "\n", a real line break no
// longer splits it, as "one\ntwo\\nthree" shows.
it.each([
  [
    'Buy 5 coffees\\nand get <highlightText>one FREE</highlightText>\\n<small>Any size</small>',
    ['Buy 5 coffees', 'and get one |[FREE]', '(Any size)'],
  ],
  ['one\ntwo\\nthree', ['one\ntwo', 'three']],
  ['one\ntwo', ['one', 'two']],
  ['<small><highlightText>FREE</highlightText></small>', ['(FREE)']],
  ['<highlightText>FREE</highlightText> coffee', ['[FREE]| coffee']],
  ['Get a <highlightText>FREE</highlightText> coffee', ['Get a |[FREE]| coffee']],
  ['<highlightText>FREE</highlightText>', ['[FREE]']],
  ['a <b>plain</b> line', ['a <b>plain</b> line']],
  ['Any small coffee', ['Any small coffee']],
])('draws %j', (message, lines) => {
  expect(shown(message)).toEqual(lines);
});

it('marks all that is highlighted in browsers', () => {
  // The parser reads the name at each call, so replacing it after the import still works.
  jest.replaceProperty(operatingSystem, 'name', 'web');
  expect(shown('Get a <highlightText>Free coffee</highlightText> now')).toEqual([
    'Get a |[Free coffee]| now',
  ]);
});
