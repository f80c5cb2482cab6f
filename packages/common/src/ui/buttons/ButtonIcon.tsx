import { Image, type ImageSourcePropType, Platform } from 'react-native';

import { Drawing } from '../artwork/Drawing';

/** A picture, or SVG markup. */
export type ButtonIconSource = ImageSourcePropType | string;

export type ButtonIconProps = {
  source: ButtonIconSource;
  isImage: boolean;
  width: number;
  imageHeight: number;
  /** Width of the drawing when the source is markup. */
  markupWidth?: number;
  color?: string;
};

const MARKUP_HEIGHT = 30;

const toImageSource = (source: ButtonIconSource): ImageSourcePropType => {
  if (typeof source !== 'string') return source;
  const isMarkup = source.trimStart().startsWith('<svg');
  return { uri: isMarkup ? `data:image/svg+xml,${encodeURIComponent(source)}` : source };
};

export const ButtonIcon = ({
  source,
  isImage,
  width,
  imageHeight,
  markupWidth = width,
  color,
}: ButtonIconProps) =>
  isImage || Platform.OS === 'web' || typeof source !== 'string' ? (
    <Image
      source={toImageSource(source)}
      resizeMode="contain"
      tintColor={color}
      style={{ width, height: imageHeight }}
    />
  ) : (
    <Drawing markup={source} width={markupWidth} height={MARKUP_HEIGHT} />
  );
