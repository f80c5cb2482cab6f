import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A Lottie file. */
export type AnimationData = {
  v: string;
  /** Frames a second. */
  fr: number;
  /** First and last frame. */
  ip: number;
  op: number;
  w: number;
  h: number;
  layers: { nm?: string }[];
  /** Browsers have the layers loaded when the animation is first shown. */
  load?: () => Promise<AnimationData>;
};

export type AnimationHandle = {
  play: () => void;
  /** Stops on the first frame. */
  reset: () => void;
};

export type AnimationProps = {
  ref?: Ref<AnimationHandle>;
  source: AnimationData;
  autoPlay?: boolean;
  loop?: boolean;
  /** 1 is the animation's own speed. */
  speed?: number;
  /** The point, from 0 to 1, at which the animation stands until it is played. */
  progress?: number;
  /** After the last frame of an animation that does not loop; not when it is stopped before. */
  onFinish?: () => void;
  /** Paints the whole animation, or only the layer named `colorLayer`. */
  color?: string;
  colorLayer?: string;
  /** The animation's own size unless given. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

export const ownSize = ({ w, h }: AnimationData) => ({ width: w, height: h });
