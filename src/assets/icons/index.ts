// Written by artwork/renderPictures.ts.
import { atScreenDensity } from '@zor/common/ui/artwork/atScreenDensity';
import type { ImageSourcePropType } from 'react-native';

/**
 * Each key is the name of its PNG file without the ending, and callers get the map only after it
 * went through atScreenDensity. The paths are written out one by one because React Native's
 * bundler resolves require while building and needs a literal string; a name put together at run
 * time would not be found. For the same reason a missing picture stops the build instead of
 * leaving a gap on screen.
 */
export const appIcons = atScreenDensity({
  generic_location_icon: require('./generic_location_icon.png') as ImageSourcePropType,
  icon_apple: require('./icon_apple.png') as ImageSourcePropType,
  icon_arrow_right: require('./icon_arrow_right.png') as ImageSourcePropType,
  icon_barcode: require('./icon_barcode.png') as ImageSourcePropType,
  icon_date: require('./icon_date.png') as ImageSourcePropType,
  icon_facebook: require('./icon_facebook.png') as ImageSourcePropType,
  icon_friends: require('./icon_friends.png') as ImageSourcePropType,
  icon_google: require('./icon_google.png') as ImageSourcePropType,
  icon_list: require('./icon_list.png') as ImageSourcePropType,
  icon_open_in_browser: require('./icon_open_in_browser.png') as ImageSourcePropType,
  icon_rename_tag: require('./icon_rename_tag.png') as ImageSourcePropType,
  icon_share_location: require('./icon_share_location.png') as ImageSourcePropType,
  icon_share_small: require('./icon_share_small.png') as ImageSourcePropType,
  icon_star: require('./icon_star.png') as ImageSourcePropType,
  icon_star_rating: require('./icon_star_rating.png') as ImageSourcePropType,
  icon_star_rating_highlighted:
    require('./icon_star_rating_highlighted.png') as ImageSourcePropType,
  navigate_icon: require('./navigate_icon.png') as ImageSourcePropType,
  order: require('./order.png') as ImageSourcePropType,
  right_icon: require('./right_icon.png') as ImageSourcePropType,
});
