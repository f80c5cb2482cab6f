/*
 * Maps store tags to their icons; a tag outside the table has none.
 */
import type { ImageSourcePropType } from 'react-native';

import { StoreTagLabel } from '../../domain/restaurant/constants';
import { icons } from '../artwork/icons';

export const definedServiceIcons: { id: string; url: ImageSourcePropType }[] = [
  { id: StoreTagLabel.BREAKFAST, url: icons.icon_breakfast },
  { id: StoreTagLabel.DRIVE_THRU, url: icons.icon_drive_thru },
  { id: StoreTagLabel.LIQUOR, url: icons.icon_alcohol },
  { id: StoreTagLabel.OPEN_NOW, url: icons.icon_open },
  { id: StoreTagLabel.PICKUP, url: icons.icon_pickup },
  { id: StoreTagLabel.TABLE_SERVICE, url: icons.icon_table },
  { id: StoreTagLabel.WHEELCHAIR_ACCESSIBLE, url: icons.icon_accessible },
  { id: StoreTagLabel.COFFEE, url: icons.icon_cafe },
];

/**
 * Only the tag is lowercased, so an `id` in the table must be lower case to be found. `PICKUP`
 * finds the entry for `pickup`; with no match the result is undefined, which callers must handle.
 */
export const getServiceIconUrl = (tag: string) =>
  definedServiceIcons.find(({ id }) => id === tag.toLowerCase())?.url;
