// Written by artwork/renderAnimations.ts.
import type { AnimationData } from '../../animation/animationData';

export const animations = {
  loading: require('./loading.json') as AnimationData,
  loading_seasonal: require('./loading_seasonal.json') as AnimationData,
  spinner: require('./spinner.json') as AnimationData,
};
