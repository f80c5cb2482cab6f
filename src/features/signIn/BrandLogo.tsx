/*
 * Draws the brand logo, centred, at a fixed 118 by 118.
 */
import { images } from '@zor/common/ui/artwork/images';
import { Image } from 'react-native';

export const BrandLogo = () => (
  <Image source={images.brand_logo} style={{ width: 118, height: 118, alignSelf: 'center' }} />
);
