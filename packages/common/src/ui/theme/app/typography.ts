/*
 * Derives the screens' text styles from the shared base by copying, so the base stays unmoved for
 * the shared components. An entry written after the spread replaces the base one of the same name.
 * Those not repeated, such as body, pass through unchanged.
 */
import type { TextStyle } from 'react-native';

import { centredOnLine } from '../dazo';
import { Colors } from '../palette';
import { baseTypography } from '../typography';

/**
 * At size 24 this adds a relative position with a bottom of -3. The style must have a fontSize,
 * because the offset is looked up by it.
 */
const display = <Style extends TextStyle & { fontSize: number }>(style: Style) =>
  ({ ...centredOnLine(style), textTransform: 'uppercase' }) as const;

/**
 * Names no font family, so the platform's own face is drawn at the given weight.
 */
const systemFont = (fontSize: number, lineHeight: number, fontWeight: '600' | '700') =>
  ({ fontSize, lineHeight, letterSpacing: 0.25, fontWeight, color: Colors.darkGrey }) as const;

/** Text styles of the app's screens: titles stand centred on their line and are upper-cased. */
export const Typography = {
  ...baseTypography,
  largeTitle: display(baseTypography.largeTitle),
  largeProductTitle: display(baseTypography.largeProductTitle),
  smallProductTitle: display(baseTypography.smallProductTitle),
  titleOne: display(baseTypography.titleOne),
  titleTwo: display(baseTypography.titleTwo),
  titleThree: centredOnLine(baseTypography.titleThree),
  titleFour: display(baseTypography.titleFour),
  titleFive: centredOnLine(systemFont(20, 20, '700')),
  titleSix: centredOnLine(systemFont(24, 24, '700')),
  systemTitle: systemFont(16, 20, '600'),
  bodyTwoBoldUnderline: { ...baseTypography.bodyTwoBold, textDecorationLine: 'underline' },
} as const satisfies Record<string, TextStyle>;
