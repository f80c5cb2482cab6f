/*
 * Sets one flying wrap on two canvases of different size, each lasting exactly one flight, so that
 * a repeat starts where the last one ended.
 */
import { FLIGHT_FRAMES, flyingWrap } from './flyingWrap';
import { animation } from './lottie';

export const loading = animation({
  width: 200,
  height: 200,
  frames: FLIGHT_FRAMES,
  layers: [flyingWrap({ middle: [116, 78], size: 92, lineColour: '#ffd204' })],
});

/** The same flight, small and on white. */
export const flyingLoader = animation({
  width: 100,
  height: 50,
  frames: FLIGHT_FRAMES,
  layers: [flyingWrap({ middle: [62, 25], size: 39, outline: 5.5, lineColour: '#171717' })],
});
