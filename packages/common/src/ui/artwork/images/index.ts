// Written by artwork/renderPictures.ts.
import type { ImageSourcePropType } from 'react-native';

import { atScreenDensity } from '../atScreenDensity';

export const images = atScreenDensity({
  DOTD_bg: require('./DOTD_bg.png') as ImageSourcePropType,
  brand_logo: require('./brand_logo.png') as ImageSourcePropType,
  brand_logo_secondary_zor_yellow:
    require('./brand_logo_secondary_zor_yellow.png') as ImageSourcePropType,
  delivery_with_uber_icon: require('./delivery_with_uber_icon.png') as ImageSourcePropType,
  illustration_error: require('./illustration_error.png') as ImageSourcePropType,
  illustration_error_question: require('./illustration_error_question.png') as ImageSourcePropType,
  illustration_inbox: require('./illustration_inbox.png') as ImageSourcePropType,
  illustration_location: require('./illustration_location.png') as ImageSourcePropType,
  main_bg: require('./main_bg.png') as ImageSourcePropType,
  no_image_available_hero: require('./no_image_available_hero.png') as ImageSourcePropType,
  no_image_available_menu: require('./no_image_available_menu.png') as ImageSourcePropType,
  pin_rounded_default: require('./pin_rounded_default.png') as ImageSourcePropType,
  pin_rounded_selected: require('./pin_rounded_selected.png') as ImageSourcePropType,
  pin_yellow_large: require('./pin_yellow_large.png') as ImageSourcePropType,
  qr_code: require('./qr_code.png') as ImageSourcePropType,
  qr_frame: require('./qr_frame.png') as ImageSourcePropType,
  refer_a_friend: require('./refer_a_friend.jpeg') as ImageSourcePropType,
  zor_icon: require('./zor_icon.png') as ImageSourcePropType,
});
