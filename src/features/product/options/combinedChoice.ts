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

/** The modifier after a tap on a type or a quantity; the other half stays if it can. */
export function combine(
  data: CombinedOptionData,
  chosenId: string | number | undefined,
  tapped: { type: number } | { quantity: number },
): ModifierLookup | undefined {
  const chosen = { ...tagsOfChoice(data, chosenId), ...tapped };
  const types = [chosen.type, ...idsOf(data.combinedModifierTypes)];
  const quantities = [chosen.quantity, ...idsOf(data.combinedModifierQuantity)];
  const pairs =
    'type' in tapped
      ? quantities.map((quantity) => [tapped.type, quantity])
      : types.map((type) => [type, tapped.quantity]);
  return pairs
    .map(([type, quantity]) => getModifierFromCombinedIds(data.modifierLookups, type, quantity))
    .find(Boolean);
}
