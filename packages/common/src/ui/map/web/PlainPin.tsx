import { CommonColors } from '../../theme/palette';

/** What phones draw themselves. */
export const PlainPin = () => (
  <svg width="32" height="42" viewBox="0 0 32 42" aria-hidden>
    <path
      d="M16 41C13 32 2 26 2 15.500a14 14 0 0 1 28 0C30 26 19 32 16 41z"
      fill={CommonColors.yellow}
      stroke={CommonColors.darkGrey}
      strokeWidth="2"
    />
    <circle cx="16" cy="15.500" r="5" fill={CommonColors.darkGrey} />
  </svg>
);
