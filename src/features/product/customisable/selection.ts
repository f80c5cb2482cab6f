import { getSelectedProduct } from '@zor/common/domain/product/selectedProduct';
import { tagsOf } from '@zor/common/domain/menu/categoryTags';
import { isChoice } from '@zor/common/domain/product/askedTypes';
import { SectionTitle } from '@zor/common/domain/product/constants';
import { generateIdentifierData } from '@zor/common/domain/product/identifierSections';
import {
  generateCustomizableOptionState,
  generateOptionsData,
} from '@zor/common/domain/product/optionSections';
import { reloadCustomizableOptionStateFromCartItem } from '@zor/common/domain/product/reloadCartItem';
import { getRegion } from '@zor/common/domain/region';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory } from '@zor/common/domain/types/menu';
import type { CustomizableOptionState } from '@zor/common/domain/types/product';

type Ids = CustomizableOptionState[string];

const isIdentifier = ({ categoryTags = [] }: MenuCategory, key: string) =>
  categoryTags.some(({ type }) => type === key);

/**
 * Drops the modifiers that another product of the category had and this one has not, and those beyond
 * what it takes.
 */
function keepOffered(
  category: MenuCategory,
  selection: CustomizableOptionState,
): CustomizableOptionState {
  const product = getSelectedProduct(selection, category);
  if (!product) return selection;
  const kept = new Map<string, Ids>();
  const keep = (key: string, offered: Ids, limit?: number) => {
    const chosen = (selection[key] ?? []).filter((id) => offered.includes(id));
    // A limit of 0 is none.
    kept.set(key, [...(kept.get(key) ?? []), ...chosen.slice(0, limit || undefined)]);
  };

  const sections = generateOptionsData(
    category,
    getRegion(),
    product,
    undefined,
    undefined,
    selection,
  );
  for (const section of sections) {
    const { id, data = [], combinedData, revertedToggleData = [] } = section;
    const combined = combinedData?.modifierLookups ?? [];
    const offered = [...data.map(({ element }) => element.id), ...combined.map(({ id }) => id)];
    keep(id, offered, section.maximumSelection);
    keep(
      SectionTitle.RemoveModifier,
      revertedToggleData.map(({ element }) => element.id),
    );
  }
  return Object.fromEntries(
    Object.entries(selection).map(([key, ids]) => [
      key,
      isIdentifier(category, key) ? ids : ids.filter((id) => kept.get(key)?.includes(id)),
    ]),
  );
}

/** Takes back earlier choices that no product combines with the latest one. */
function keepSold(
  category: MenuCategory,
  selection: CustomizableOptionState,
  latest: string,
): CustomizableOptionState {
  const variants = (category.products ?? []).map(({ tags }) => tagsOf(tags, category.tagLookup));
  const types = (category.categoryTags ?? []).map(({ type }) => type);
  const kept: CustomizableOptionState = {};
  for (const key of [latest, ...types.filter((type) => type !== latest)]) {
    const wanted = Object.entries({ ...kept, [key]: selection[key] ?? [] });
    const isSold = variants.some((tags) =>
      wanted.every(([type, [choice]]) =>
        choice === undefined ? true : tags.some((tag) => tag.type === type && tag.value === choice),
      ),
    );
    kept[key] = isSold ? (selection[key] ?? []) : [];
  }
  return { ...selection, ...kept };
}

export function changeSelection(
  category: MenuCategory,
  selection: CustomizableOptionState,
  key: string,
  ids: Ids,
): CustomizableOptionState {
  const changed = { ...selection, [key]: ids };
  return keepOffered(
    category,
    isIdentifier(category, key) ? keepSold(category, changed, key) : changed,
  );
}

/** The choices that have no alternative. */
function decidedChoices(category: MenuCategory, hasMeals: boolean): CustomizableOptionState {
  const { products = [], categoryTags = [] } = category;
  if (products.length === 1) {
    return Object.fromEntries(
      categoryTags.filter(isChoice).map(({ type, data }) => [type, [data[0].value]]),
    );
  }
  // Where a meal can be taken, that question comes before all others.
  const sections = hasMeals ? [] : generateIdentifierData(category, getRegion(), {});
  return Object.fromEntries(
    sections.flatMap(({ id, data }) => (data?.length === 1 ? [[id, [data[0].element.id]]] : [])),
  );
}

/** What the screen starts with: the choices of an edited line, or those that need no choosing. */
export function firstSelection(
  category: MenuCategory,
  hasMeals: boolean,
  cartItem?: CartItemModel,
): CustomizableOptionState {
  const nothing = generateCustomizableOptionState(category);
  if (!cartItem) return { ...nothing, ...decidedChoices(category, hasMeals) };
  // The line's product may lack what all others have.
  const reloaded = reloadCustomizableOptionStateFromCartItem(cartItem, category);
  return keepOffered(category, { ...nothing, ...reloaded.customizableOptionState });
}
