// Written by artwork/renderAnimations.ts.
import type { AnimationData } from '../../animation/animationData';

/**
 * The web index imports this module on demand and looks entries up by name through a cast. The
 * compiler would therefore not notice a key that is missing here: the lookup would just give
 * undefined, so both tables need the same keys.
 */
export const animationFiles = {
  cart_icon: require('./cart_icon.json') as AnimationData,
  coin_spin: require('./coin_spin.json') as AnimationData,
  flying_loader: require('./flying_loader.json') as AnimationData,
  greeting: require('./greeting.json') as AnimationData,
  header_loading: require('./header_loading.json') as AnimationData,
  loading: require('./loading.json') as AnimationData,
  loading_seasonal: require('./loading_seasonal.json') as AnimationData,
  order_processing: require('./order_processing.json') as AnimationData,
  programme_header: require('./programme_header.json') as AnimationData,
  programme_logo: require('./programme_logo.json') as AnimationData,
  reset: require('./reset.json') as AnimationData,
  spinner: require('./spinner.json') as AnimationData,
};
