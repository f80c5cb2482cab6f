/*
 * Pins down what the theme's types don't show: lookups by value, which titles are changed for the
 * screens, and which styles are copies. The tests read the real scales and offsets, so changing a
 * number there can fail them.
 */
import { Typography as AppTypography } from './app/typography';
import { setDazoBottom } from './dazo';
import { BorderRadius, Spacing } from './scales';
import { shadowTextstyle } from './styles';
import { CommonTypography } from './typography';

// Fractions work as keys too: 3.5 is looked up as the string '3.5'.
test('scales answer both ways', () => {
  expect(Spacing[48]).toBe('Thick');
  expect(BorderRadius[3.5]).toBe('Lightest');
});

// Size 24 stands in the offset table as -3. Size 17 doesn't, so it is computed: 17 / 8 = 2.125,
// rounded and negated to -2.
test('only the titles of the screens are upper-cased and moved to the middle of their line', () => {
  expect(AppTypography.titleTwo).toMatchObject({ textTransform: 'uppercase', bottom: -3 });
  expect(AppTypography.titleThree).not.toHaveProperty('textTransform');
  expect(CommonTypography.titleTwo).not.toHaveProperty('textTransform');
  expect(CommonTypography.titleTwo).not.toHaveProperty('bottom');
  expect(Number.isInteger(setDazoBottom(17))).toBe(true);
});

// Reading the title twice gives two objects, so they are equal in content but not identical.
test('the section title is a copy with space below', () => {
  expect(CommonTypography.sectionTitle).toEqual({ ...CommonTypography.titleTwo, marginBottom: 16 });
  expect(CommonTypography.sectionTitle).not.toBe(CommonTypography.sectionTitle);
});

test('a text shadow on Android raises the text too', () => {
  expect(shadowTextstyle(2).shadow).toMatchObject({
    elevation: 2,
    shadowColor: '#ffffff',
    textShadowOffset: { width: 2, height: 2 },
  });
});
