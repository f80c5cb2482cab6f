// Written by artwork/renderAnimations.ts.
import { animationFiles } from './files';

/**
 * Holds the data itself, whereas the web variant loads it on demand.
 */
export const animations = animationFiles;

export const orderProcessingAnimation = animations.order_processing;
export const coinSpinAnimation = animations.coin_spin;
