import { SvgXml } from 'react-native-svg';

export type DrawingProps = {
  /** SVG without a fill of its own. */
  markup: string;
  width: number;
  height: number;
  color?: string;
};

export const Drawing = ({ markup, color, ...size }: DrawingProps) => (
  <SvgXml xml={markup} fill={color} {...size} />
);
