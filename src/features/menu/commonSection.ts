import type { CommonSection, MenuStructure } from '@zor/common/domain/types/menu';

/** The make-it-a-meal offers of a menu record; only categories have any. */
export const findCommonSection = (
  record: { commonSection?: number[] } | undefined,
  menu: Pick<MenuStructure, 'commonSections'> | undefined,
): CommonSection | undefined => {
  const [id] = record?.commonSection ?? [];
  return id === undefined ? undefined : menu?.commonSections.find((section) => section.id === id);
};
