import { useHasLasted } from '../loading/useHasLasted';

/** Longer than the pause between the taps of a double tap. */
const SETTLING_MS = 400;

/** Whether a press is meant for what is shown now, not the second half of a double tap on what was. */
export const useHasSettled = (isShown = true) => useHasLasted(isShown, SETTLING_MS);
