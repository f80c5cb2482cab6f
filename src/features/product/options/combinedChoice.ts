import { getModifierFromCombinedIds } from '@zor/common/domain/product/routing';
import type { ModifierLookup } from '@zor/common/domain/types/menu';
import type { CombinedOptionData, CustomisationOption } from '@zor/common/domain/types/product';

const idsOf = (options: CustomisationOption[]) => options.map(({ element }) => Number(element.id));

/** The type and the quantity that a modifier such as "Vanilla, 2 pumps" stands for. */
export function tagsOfChoice(
  { combinedModifierTypes, combinedModifierQuantity, modifierLookups }: CombinedOptionData,
  chosenId: string | number | undefined,
) {
  const tags = modifierLookups.find(({ id }) => id === chosenId)?.tags ?? [];
  return {
    type: idsOf(combinedModifierTypes).find((id) => tags.includes(id)),
    quantity: idsOf(combinedModifierQuantity).find((id) => tags.includes(id)),
  };
}

/**
 * The modifier after a tap on a type or a quantity. The quantity follows the type if it must, but
 * nobody gets another type than the chosen one.
 */
export function combine(
  data: CombinedOptionData,
  chosenId: string | number | undefined,
  tapped: { type: number } | { quantity: number },
): ModifierLookup | undefined {
  const chosen = { ...tagsOfChoice(data, chosenId), ...tapped };
  const types = chosen.type === undefined ? idsOf(data.combinedModifierTypes) : [chosen.type];
  const quantities = [chosen.quantity, ...idsOf(data.combinedModifierQuantity)];
  const pairs =
    'type' in tapped
      ? quantities.map((quantity) => [tapped.type, quantity])
      : types.map((type) => [type, tapped.quantity]);
  return pairs
    .map(([type, quantity]) => getModifierFromCombinedIds(data.modifierLookups, type, quantity))
    .find(Boolean);
}

/** The quantities with their prices, of which only those can be taken that the chosen type is sold in. */
export const quantitiesFor = (
  data: CombinedOptionData,
  type: number | undefined,
): CustomisationOption[] => {
  const types = type === undefined ? idsOf(data.combinedModifierTypes) : [type];
  return data.combinedModifierQuantity.map(({ element }) => {
    const sold = types
      .map((id) => getModifierFromCombinedIds(data.modifierLookups, id, Number(element.id)))
      .find(Boolean);
    return { element: { ...element, price: sold?.price }, disabled: !sold };
  });
};
