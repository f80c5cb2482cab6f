/*
 * Binds the shared line, receipt-table and error styles to the colours and typography of the app's
 * screens, while their layout stays in one place.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '../palette';
import { dashedLine, receiptTable } from '../styles';
import { Typography } from './typography';

export { buttonShadowStyle } from '../styles';

/** The picture behind a whole screen. */
export const MainBgStyle = StyleSheet.create({
  image: { flex: 1, resizeMode: 'cover', backgroundColor: Colors.white },
  imageWithoutBG: { flex: 1, resizeMode: 'cover' },
  container: { flex: 1 },
});

export const lineStyle = StyleSheet.create({ dashed: dashedLine(Colors.lightGrey) });
/**
 * Body cells carry the moved titleThree: its size of 18 gives a bottom of -2.
 */
export const tableStyle = receiptTable(Typography.captionOne, Typography.titleThree);
export const errorStyle = { caption: { ...Typography.captionOne, color: Colors.red } };
