import type {
  CommonSection,
  MenuCategory,
  MenuProduct,
  MenuStructure,
  MultiPart,
} from '@zor/common/domain/types/menu';

export type MenuRecord = MenuCategory | MultiPart | MenuProduct;

/** At most one of them is there. */
export interface MenuRecordHolder {
  category?: MenuCategory;
  multiPart?: MultiPart;
  product?: MenuProduct;
}

/** The make-it-a-meal offers of a menu record; only categories have any. */
export const findCommonSection = (
  record: MenuRecord | undefined,
  menu: Pick<MenuStructure, 'commonSections'> | undefined,
): CommonSection | undefined => {
  const [id] = (record && 'commonSection' in record && record.commonSection) || [];
  return id === undefined ? undefined : menu?.commonSections.find((section) => section.id === id);
};
