/** How a picture fills its frame, in the words of browsers. */
export const pictureFits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
} as const;
