/*
 * Composes text styles by spreading a font family, a size and a colour into one object. The base
 * set serves both the shared components and the app's screens. The shared set adds further styles
 * to it, and the exported object adds a section title to those. The satisfies clauses check the
 * entries against TextStyle but keep their exact types, so callers can rely on a fontSize being
 * there.
 */
import type { TextStyle } from 'react-native';

import { fontFamily } from './fontFamily';
import { CommonColors } from './palette';
import { Spacing } from './scales';

/**
 * The spacing of 0.25 applies where the third argument is left out; an explicit 0 stays 0, as for
 * largeTitle.
 */
const size = (fontSize: number, lineHeight: number, letterSpacing = 0.25) => ({
  fontSize,
  lineHeight,
  letterSpacing,
});

const dark = { color: CommonColors.darkGrey };
const grey = { color: CommonColors.midGrey };
/**
 * Each weight is a font family of its own, so styles built from these need no fontWeight.
 */
const dazo = { fontFamily: fontFamily('Dazo-Bold') };
const dazoItalic = { fontFamily: fontFamily('Dazo-BoldItalic') };
const regular = { fontFamily: fontFamily('Montserrat-Regular') };
const medium = { fontFamily: fontFamily('Montserrat-Medium') };
const semiBold = { fontFamily: fontFamily('Montserrat-SemiBold') };
const bold = { fontFamily: fontFamily('Montserrat-Bold') };

/** Text styles that the shared components and the app's screens have in common. */
export const baseTypography = {
  largeTitle: { ...dazo, ...size(32, 32, 0), ...dark },
  largeProductTitle: { ...dazoItalic, ...size(40, 40, 0), ...dark },
  smallProductTitle: { ...dazoItalic, ...size(24, 24), ...dark },
  titleOne: { ...dazo, ...size(28, 28, 0), ...dark },
  titleTwo: { ...dazo, ...size(24, 24), ...dark },
  titleThree: { ...dazo, ...size(18, 20), ...dark },
  titleFour: { ...dazo, ...size(20, 20), ...dark },
  headline: { ...semiBold, ...size(16, 24, 0), ...dark },
  body: { ...regular, ...size(14, 24), ...dark },
  bodyBold: { ...semiBold, ...size(14, 24), ...dark },
  bodyTwo: { ...regular, ...size(13, 20), ...dark },
  bodyTwoBold: { ...semiBold, ...size(13, 20), ...dark },
  captionOne: { ...semiBold, ...size(13, 16), ...grey },
  captionTwo: { ...regular, ...size(13, 16), ...dark },
  viewCartBtnPrice: { ...bold, ...size(16, 24) },
  btnPrice: { ...bold, ...size(14, 24) },
  badgeText: { ...bold, ...size(11, 14, 0) },
  linkText: { ...medium, ...size(14, 24), ...dark, textDecorationLine: 'underline' },
} as const satisfies Record<string, TextStyle>;

/**
 * The body and caption styles added here set a weight without a family, so the platform's own font
 * draws them. The error style has no size or line height: these must come from what it is combined
 * with.
 */
const sharedTypography = {
  ...baseTypography,
  bodyOneBold: { ...size(16, 22), fontWeight: '700', ...dark },
  captionOneNew: { ...size(16, 22), fontWeight: '500', ...grey },
  captionTree: { ...size(12, 16), fontWeight: '600', ...grey },
  captionFour: { ...size(18, 20), fontWeight: '700', ...dark },
  strikeOut: {
    ...dazo,
    ...size(18, 24),
    ...dark,
    textDecorationLine: 'line-through',
    textDecorationStyle: 'solid',
  },
  error: { ...bold, color: CommonColors.red },
} as const satisfies Record<string, TextStyle>;

/** Text styles of the shared components. */
export const CommonTypography = {
  // Each read makes a fresh copy of titleTwo with 16 below, so changing one result leaves titleTwo
  // and later reads alone. Spreading CommonTypography runs the getter once and leaves a plain
  // property in the new object.
  get sectionTitle() {
    return { ...sharedTypography.titleTwo, marginBottom: Spacing.Light };
  },
  ...sharedTypography,
};
