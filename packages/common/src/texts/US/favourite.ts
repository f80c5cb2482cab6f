/*
 * The Australian texts for favourites in American spelling; `t` fills in {{number}}, so that name
 * must stay as it is.
 */
import { favourite as au } from '../AU/favourite';

export const favourite: typeof au = {
  ...au,
  title: 'Favorites',
  showAll: 'SHOW ALL FAVORITES ({{number}})',
  showLess: 'SHOW LESS FAVORITES ({{number}})',
  renameTitle: 'RENAME YOUR FAVORITE',
  renameBody: 'Name your favorite something memorable! ',
  renameError: "Your favorite is saved but coudn't be renamed. Try renaming later.",
};
