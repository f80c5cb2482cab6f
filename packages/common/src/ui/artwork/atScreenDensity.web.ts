import { type ImageSourcePropType, type ImageURISource, PixelRatio } from 'react-native';

const MOST = 3;

/** A browser is only told of the smallest file; those for denser screens lie beside it. */
export const atScreenDensity = <Pictures extends Record<string, ImageSourcePropType>>(
  pictures: Pictures,
) => {
  const density = Math.min(Math.ceil(PixelRatio.get()), MOST);
  if (density > 1) {
    for (const picture of Object.values(pictures) as ImageURISource[]) {
      picture.uri = picture.uri?.replace(/\.\w+$/, `@${density}x$&`);
    }
  }
  return pictures;
};
