/*
 * Shows the icon of a button as a drawing or as a picture, depending on what the source holds.
 */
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

export const ButtonIcon = ({
  source,
  isImage,
  width,
  imageHeight,
  markupWidth = width,
  color,
}: ButtonIconProps) => {
  // Used by the drawing alone; the picture below takes `width` and `imageHeight` on every
  // platform.
  const size =
    isImage || Platform.OS === 'web'
      ? { width, height: imageHeight }
      : { width: markupWidth, height: MARKUP_HEIGHT };
  // A string that does not begin with an svg tag is taken as the address of a picture.
  return typeof source === 'string' && source.trimStart().startsWith('<svg') ? (
    <Drawing markup={source} color={color} {...size} />
  ) : (
    <Image
      source={typeof source === 'string' ? { uri: source } : source}
      resizeMode="contain"
      tintColor={color}
      style={{ width, height: imageHeight }}
    />
  );
};
