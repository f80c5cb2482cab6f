import type { TextStyle } from 'react-native';

/** The display face sits high on its line: how far each font size is moved to look centred. */
const bottomOffsets: Record<number, number> = {
  88: -12,
  40: -4,
  32: -4,
  28: -3,
  24: -3,
  20: -3,
  18: -2,
  16: -2,
};

export const setDazoBottom = (fontSize: number): number =>
  bottomOffsets[fontSize] ?? -Math.round(fontSize / 8);

export const RealtiveStyle = (fontSize: number) => ({
  dazo: { position: 'relative', bottom: setDazoBottom(fontSize) } as const,
});

/** A text style in the display face, with the letters on the middle of their line. */
export const centredOnLine = <Style extends TextStyle & { fontSize: number }>(style: Style) => ({
  ...style,
  ...RealtiveStyle(style.fontSize).dazo,
});
