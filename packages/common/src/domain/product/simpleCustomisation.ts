import { tagsOf } from '../menu/categoryTags';
import type { MenuCategory, ModifierLookup } from '../types/menu';
import type { CustomisationToggle, SimpleCustomisableOption } from '../types/product';
import { TagType } from './constants';

/** These only label a product or say where it is shown; it may still be one of several. */
const labels: string[] = [
  TagType.ProductType,
  TagType.TemplateID,
  TagType.CategoryType,
  TagType.FeaturedType,
  TagType.FeaturedImageApp,
  TagType.FeaturedImageWeb,
  TagType.VUVIDivision,
];

/** One option for each product, named by the last of its tags that tells it from the others. */
export const getSimpleCustomisableProductOptions = ({
  products = [],
  tagLookup,
}: MenuCategory): SimpleCustomisableOption[] =>
  products.flatMap(({ tags }) => {
    const known = tagsOf(tags, tagLookup);
    const tag = known.filter(({ type }) => !labels.includes(type)).at(-1) ?? known.at(-1);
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
