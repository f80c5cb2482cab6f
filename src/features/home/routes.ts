import { PlaceholderScreen } from '../../navigation/PlaceholderScreen';

/** The first page: it comes with the first script, so it imports nothing heavy. */
export const homeTab = PlaceholderScreen;
