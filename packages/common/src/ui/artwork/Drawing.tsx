/*
 * Draws SVG markup on phones, with `color` as the fill that its shapes inherit.
 */
import { SvgXml } from 'react-native-svg';
import type { DrawingProps } from './drawingProps';

export const Drawing = ({ markup, color, ...size }: DrawingProps) => (
  <SvgXml xml={markup} fill={color} {...size} />
);
