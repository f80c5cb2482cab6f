import { Image } from 'react-native';

import type { DrawingProps } from './drawingProps';

export const Drawing = ({ markup, color, width, height }: DrawingProps) => {
  const drawing = color ? markup.replace('<svg', `<svg fill="${color}"`) : markup;
  const uri = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
  return <Image source={{ uri }} resizeMode="contain" style={{ width, height }} />;
};
