// Written by artwork/renderAnimations.ts.
import type { AnimationData } from '../../animation/animationData';

/**
 * The dynamic import puts off the JSON until an animation is asked for. It brings in the whole
 * table, and later calls reuse the loaded module. The cast to 'loading' only satisfies the
 * compiler, as `name` can be any key.
 */
const load = async (name: string) => (await import('./files')).animationFiles[name as 'loading'];

/**
 * Only the numbers passed in are at hand at once: `layers` is empty, and the full data comes from
 * the promise that `load` returns.
 */
const animation = (name: string, [fr, ip, op]: number[], [w, h]: number[]): AnimationData => ({
  v: '',
  fr,
  ip,
  op,
  w,
  h,
  layers: [],
  load: () => load(name),
});

export const animations = {
  cart_icon: animation('cart_icon', [60, 0, 36], [42, 42]),
  coin_spin: animation('coin_spin', [60, 0, 149], [24, 24]),
  flying_loader: animation('flying_loader', [60, 0, 90], [100, 50]),
  greeting: animation('greeting', [60, 0, 60], [72, 120]),
  header_loading: animation('header_loading', [60, 0, 60], [32, 32]),
  loading: animation('loading', [60, 0, 90], [200, 200]),
  loading_seasonal: animation('loading_seasonal', [60, 0, 120], [200, 200]),
  order_processing: animation('order_processing', [30, 1, 254], [360, 760]),
  programme_header: animation('programme_header', [60, 0, 90], [116, 50]),
  programme_logo: animation('programme_logo', [60, 0, 60], [200, 30]),
  reset: animation('reset', [60, 0, 30], [32, 32]),
  spinner: animation('spinner', [60, 0, 60], [34, 34]),
};

export const orderProcessingAnimation = animations.order_processing;
export const coinSpinAnimation = animations.coin_spin;
