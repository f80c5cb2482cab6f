import { tagsOf } from '../menu/categoryTags';
import type { MenuCategory, ModifierLookup } from '../types/menu';
import type { CustomisationToggle, SimpleCustomisableOption } from '../types/product';

/** One option for each product, named by the last of its tags that the category knows. */
export const getSimpleCustomisableProductOptions = ({
  products = [],
  tagLookup,
}: MenuCategory): SimpleCustomisableOption[] =>
  products.flatMap(({ tags }) => {
    const tag = tagsOf(tags, tagLookup).at(-1);
    const product = tag && products.find((other) => other.tags?.includes(tag.tagId));
    if (!product) return [];
    const { id, price = 0, nutritionalInfo } = product;
    return { element: { label: tag.value, id, price, nutritionalInfo } };
  });

export const productCustomisationMapper = (
  modifiers: readonly ModifierLookup[],
  removableIds: readonly number[],
  removedIds: readonly number[] = [],
): CustomisationToggle[] =>
  modifiers
    .filter(({ id }) => removableIds.includes(id))
    .map(({ id, name }) => ({ label: name, id, value: !removedIds.includes(id) }));

/** New switches when the removable ingredients changed; nothing when the current ones can stay. */
export function setToggleData(
  category: MenuCategory,
  current: readonly CustomisationToggle[] | undefined,
  removableIds: readonly number[] | undefined,
  removedIds?: readonly number[],
): CustomisationToggle[] | undefined {
  if (!removableIds?.length || !category.modifierLookup?.length) return undefined;
  const toggles = productCustomisationMapper(category.modifierLookup, removableIds, removedIds);
  const canStay =
    current?.length === toggles.length && toggles.every(({ id }, i) => current[i].id === id);
  return canStay ? undefined : toggles;
}

export const getNutritionalInfo = (
  options: readonly SimpleCustomisableOption[],
  selected?: Pick<SimpleCustomisableOption['element'], 'nutritionalInfo'>,
): string =>
  selected?.nutritionalInfo ||
  options.find(({ element }) => element.nutritionalInfo)?.element.nutritionalInfo ||
  '';
