// Written by artwork/renderPictures.ts.
import type { ImageSourcePropType } from 'react-native';

export const images = {
  brand_logo: require('./brand_logo.png') as ImageSourcePropType,
  brand_logo_secondary_zor_yellow: require('./brand_logo_secondary_zor_yellow.png') as ImageSourcePropType,
  delivery_with_uber_icon: require('./delivery_with_uber_icon.png') as ImageSourcePropType,
  pin_rounded_default: require('./pin_rounded_default.png') as ImageSourcePropType,
  pin_rounded_selected: require('./pin_rounded_selected.png') as ImageSourcePropType,
  pin_yellow_large: require('./pin_yellow_large.png') as ImageSourcePropType,
  zor_icon: require('./zor_icon.png') as ImageSourcePropType,
};
