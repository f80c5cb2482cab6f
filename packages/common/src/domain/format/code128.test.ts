/*
 * Compares the joined output of `code128` for two sample texts with fixed digit strings.
 */
import { code128 } from './code128';

// Read back by a scanner.
it.each([
  ['60143500', '2112323141111222311313212122221111432331112'],
  ['A-12345', '2112141113231221321131411122321311231141312132124112122331112'],
])('draws %s', (text, bars) => {
  expect(code128(text).join('')).toBe(bars);
});
