/*
 * Builds the styles for carousels, lines, receipts, shadows and errors. Most are computed once,
 * when the module loads, from the page width and the platform. Dashed lines, receipt tables and
 * text shadows come from functions instead, because callers bring their own colours, text styles
 * or widths.
 */
import { Platform, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { pageWidth } from '../../platform/device/deviceSize';
import { CommonColors } from './palette';
import { BorderRadius, Spacing } from './scales';
import { CommonTypography } from './typography';

/**
 * The adaptive sizes follow the page: at a width of 400 they are 222 and 282, close to the fixed
 * ones.
 */
export const CAROUSEL_SIZES = {
  STANDARD: 220,
  LARGE: 280,
  ADAPTIVE: 0.555 * pageWidth,
  ADAPTIVE_LARGE: 0.555 * pageWidth + 60,
};

export const dashedLine = (color: string) =>
  ({ borderTopWidth: 1, borderColor: color, borderRadius: 1 }) as const;

export const lineStyle = StyleSheet.create({
  dashed: dashedLine(CommonColors.lightGrey),
  gradientWrapper: { flexDirection: 'row', width: '100%', alignItems: 'center' },
  gradient: { width: '100%', height: Platform.OS === 'web' ? 1 : 0.5 },
});

/** A receipt's columns: product, quantity and price. */
export const receiptTable = (headerCol: TextStyle, bodyCol: TextStyle) => {
  const row: ViewStyle = {
    flexDirection: 'row',
    flexWrap: 'nowrap',
    justifyContent: 'space-between',
  };
  // The product takes 50% and the price 28%, so the quantity's flex gets the remaining 22%. The
  // small body column changes the font size alone: a line height or an offset in bodyCol stays as
  // it was for the larger letters.
  return StyleSheet.create({
    header: { ...row, marginTop: Spacing.Thin, marginBottom: Spacing.Light },
    headerCol,
    bodyRow: { ...row, marginVertical: Spacing.ExtraThin },
    bodyCol,
    bodyColSmall: { ...bodyCol, fontSize: 16 },
    colProduct: { width: '50%' },
    colQty: { flex: 1, alignItems: 'flex-end' },
    colPrice: { width: '28%', alignItems: 'flex-end' },
  });
};

export const appTableStyle = receiptTable(CommonTypography.captionOne, CommonTypography.titleThree);
/**
 * The same object under a second name, not a copy.
 */
export const webTableStyle = appTableStyle;

/** A hard shadow to the right and below, as if the letters were cut out. */
export const shadowTextstyle = (width: number, color: string = CommonColors.white) => {
  const offset = { width, height: width };
  const textShadow = { textShadowColor: color, textShadowOffset: offset };
  const viewShadow = {
    shadowOpacity: 1,
    shadowRadius: 0,
    shadowColor: color,
    shadowOffset: offset,
  };
  // With a width of 2 the shadow lies 2 to the right and 2 down. The web takes the text shadow,
  // Android both sets and an elevation equal to the width, other platforms the view shadow alone.
  return {
    shadow: Platform.select<TextStyle>({
      web: { ...textShadow, textShadowRadius: 0 },
      android: { ...viewShadow, ...textShadow, textShadowRadius: 1, elevation: width },
      default: viewShadow,
    }),
  };
};

export const buttonShadowStyle = StyleSheet.create({
  shadow: {
    shadowOffset: { width: 4, height: 2 },
    shadowColor: CommonColors.black,
    shadowOpacity: 0.1,
    shadowRadius: BorderRadius.Medium,
    elevation: 12,
  },
});

export const errorStyle = { caption: { ...CommonTypography.captionOne, color: CommonColors.red } };
