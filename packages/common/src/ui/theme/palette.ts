const palette = {
  white: '#ffffff',
  black: '#000000',
  yellow: '#ffd204',
  starburst: '#ffeca9',
  starburstOpacity: '#fff9e5',
  darkGrey: '#171717',
  midGrey: '#646464',
  semiDarkGrey: '#333333',
  uiGrey: '#7e7e7e',
  switchGrey: '#999999',
  lightGrey: '#e0e0e0',
  lightestGrey: '#f8f8f8',
  borderGrey: '#dedede',
  red: '#d70015',
  green: '#208925',
  lightGreen: '#34c759',
  blackOpacity: 'rgba(000, 000, 000, 0.7)',
  yellowOpacity: 'rgba(255, 210, 4, 0.7)',
  transparent: 'rgba(000, 000, 000, 0)',
} as const;

/** Colours of the shared components. */
export const CommonColors = {
  ...palette,
  /** A dark grey, in spite of its name. */
  lightGrey2: '#454545',
  lightRed: '#FBE8E7',
  shadow: 'rgba(0,0,0,0.06)',
} as const;

/** Colours of the app's screens. */
export const Colors = { ...palette, loyaltyCardGradient: '#262626' } as const;
