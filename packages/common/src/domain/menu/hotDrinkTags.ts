/*
 * Works out which choices a drink requires and how its modifiers are grouped, by matching the
 * modifiers' tag ids against the category's tagLookup. Each product gets fresh groups, which
 * addModifier fills in place, one modifier at a time, before they are spread over a copy of the
 * product. A tagged modifier in a category without tagLookup throws, and convertCategory then
 * keeps the category as received.
 */
import { TagType } from '../product/constants';
import { getModifierLookupsFromIds } from '../product/routing';
import type {
  CombinedModifierGroup,
  HotDrinkModifierGroup,
  MenuCategory,
  MenuProduct,
  ModifierLookup,
} from '../types/menu';

type HotDrinkTags = Required<
  Pick<MenuProduct, 'requiredList' | 'modifierGroups' | 'combinedModifierGroups'>
>;

function addModifier(groups: HotDrinkTags, modifier: ModifierLookup, category: MenuCategory) {
  const { tags } = modifier;
  if (!tags) return;
  if (!category.tagLookup) throw new Error(`Category ${category.id} has no tags`);

  const entries = category.tagLookup.filter(({ tagId }) => tags.includes(tagId));
  const ofType = (type: string) => entries.filter((entry) => entry.type === type);

  for (const { attributes, value } of entries) {
    // A missing minimum becomes NaN, which fails the comparison, so the choice stays optional. A
    // minimum given as the text "1" counts.
    if (Number(attributes?.selection?.min) >= 1) groups.requiredList.push(value);
  }

  // The first match follows the order of tagLookup, not the order of the modifier's own tags.
  const [group] = ofType(TagType.CoffeeModifierGroup);
  if (group) {
    const known = (groups.modifierGroups[group.value] ??= {
      tagLookup: group,
      modifierLookups: [],
    });
    known.modifierLookups.push(modifier);
  }

  const [combined] = ofType(TagType.CombinedModifierGroup);
  const quantities = ofType(TagType.CombinedModifierQuantity);
  const types = ofType(TagType.CombinedModifierType);
  // All three kinds of tag are needed; a modifier with a combined group but no quantity is left
  // out of it. The same modifier may also stand in a plain group above.
  if (combined && quantities.length > 0 && types.length > 0) {
    const known = (groups.combinedModifierGroups[combined.value] ??= {
      combinedModifierQuantity: [],
      combinedModifierTypes: [],
      modifierLookups: [],
    });
    known.combinedModifierQuantity.push(...quantities);
    known.combinedModifierTypes.push(...types);
    known.modifierLookups.push(modifier);
  }
}

/** Sorts each drink's modifiers into the groups (milk, sugar, syrup …) the customer chooses from. */
export const addHotDrinkTags = (category: MenuCategory): MenuCategory => ({
  ...category,
  products: category.products?.map((product) => {
    // The records have no prototype, so the ??= in addModifier cannot mistake an inherited member
    // for an existing group.
    const groups: HotDrinkTags = {
      requiredList: [],
      modifierGroups: Object.create(null) as Record<string, HotDrinkModifierGroup>,
      combinedModifierGroups: Object.create(null) as Record<string, CombinedModifierGroup>,
    };
    for (const modifier of getModifierLookupsFromIds(product.id, product.addModifier, category)) {
      addModifier(groups, modifier, category);
    }
    return { ...product, ...groups };
  }),
});
