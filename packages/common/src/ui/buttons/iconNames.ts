/*
 * Gives icon-only buttons a spoken name by looking their picture up in a fixed table. The region
 * is read at each call, so the spelling follows it.
 */
import type { ImageSourcePropType } from 'react-native';

import { getRegion } from '../../domain/region';
import { icons } from '../artwork/icons';

const names = new Map<ImageSourcePropType, string>([
  [icons.icon_add, 'Add'],
  [icons.icon_chevron_left, 'Back'],
  [icons.icon_close, 'Close'],
  [icons.icon_delete, 'Delete'],
  [icons.icon_edit, 'Edit'],
  [icons.icon_home, 'Home'],
  [icons.icon_info, 'More information'],
  [icons.icon_info_filled, 'More information'],
  [icons.icon_like, 'Add to favourites'],
  [icons.icon_like_filled, 'Remove from favourites'],
  [icons.icon_location, 'Location'],
  [icons.icon_minus, 'Remove'],
  [icons.icon_refresh_small, 'Reset'],
  [icons.icon_search, 'Search'],
]);

/** What a screen reader says for a button that shows nothing but this picture. */
export const nameOfIcon = (icon: ImageSourcePropType) => {
  // A Map compares objects by identity, so the picture has to come from icons itself; others give
  // undefined.
  const name = names.get(icon);
  // In the US "Add to favourites" becomes "Add to favorites".
  return getRegion() === 'US' ? name?.replace('favourite', 'favorite') : name;
};
