import type { CartItemModel, CartItemParts } from '../types/cart';
import type { MenuProduct, ModifierLookup, MultiPart, MultiPartSection } from '../types/menu';
import type {
  CustomisationOption,
  CustomisationOptionSection,
  MealCustomizeOptions,
  MealRemoveModifierOptions,
} from '../types/product';
import { EditMode, TagType } from './constants';

/** The meal to preselect: 0 for the item alone, nothing while no choice was made. */
export const getPreSelectedMealId = ({
  editMode,
  cartItem,
}: {
  editMode: EditMode;
  cartItem?: CartItemModel;
}): number | undefined =>
  editMode !== EditMode.ADD_CART_ITEM || cartItem
    ? (cartItem?.vuviItem?.productId ?? 0)
    : undefined;

/** Hands the meal parts chosen so far to the screen, by the sections they were chosen in. */
export function preselectVuviParts(
  sections: readonly CustomisationOptionSection[],
  setMealSelections: (update: (selections: MealCustomizeOptions) => MealCustomizeOptions) => void,
  setMealRemovals: (removals: MealRemoveModifierOptions) => void,
  setPreselectedParts: (parts: CartItemModel[] | undefined) => void,
  presetParts: CartItemParts,
  defaultParts: CartItemModel[] | undefined,
  onSection?: (index: number) => void,
): void {
  const entries = Object.entries(presetParts).flatMap(([index, part]) =>
    part ? [{ index: Number(index), part }] : [],
  );
  if (entries.length === 0) {
    setPreselectedParts(defaultParts);
    return;
  }
  entries.forEach(({ index, part }, position) => {
    const id = sections[index]?.id;
    if (id === undefined) return;
    setMealSelections((selections) => ({ ...selections, [id]: part.productId }));
    if (position === 0) {
      const removal = part.removeModifier?.[0];
      setMealRemovals(removal ? { [id]: removal.id } : {});
    }
    onSection?.(index);
  });
  setPreselectedParts(entries.map(({ part }) => part));
}

/** The options of a meal part that stand for the given parts. */
export const getPreselectedVuviOptionsId = (
  options: readonly CustomisationOption[],
  parts: readonly CartItemModel[],
): number[] =>
  parts.flatMap(({ productId }) => {
    const isChosen = options.some(
      ({ element, categoryElement }) =>
        element.id === productId || categoryElement?.products?.some(({ id }) => id === productId),
    );
    return isChosen ? productId : [];
  });

/** The places that "apply to all" leaves alone: the current one and those already filled. */
export const getExcludedIndexs = (parts: CartItemParts, currentIndex: number): string[] => [
  String(currentIndex),
  ...Object.keys(parts).filter((index) => parts[Number(index)]),
];

/** The same product, by its point-of-sale number, in the other parts of a bundle or taco. */
export function applyAllValidObjects(
  multiPart: MultiPart,
  part: CartItemModel | undefined,
  excludedIndexes: readonly string[],
): { index: number; product: MenuProduct }[] {
  const posPlu = part?.posPlu;
  if (!posPlu) return [];
  return multiPart.multiPartSection.flatMap(({ categories = [], products }, index) =>
    excludedIndexes.includes(String(index))
      ? []
      : [...categories.flatMap((category) => category.products ?? []), ...products]
          .filter((product) => product.posPlu === posPlu)
          .map((product) => ({ index, product })),
  );
}

/** The removals shown as switches on the card of a chosen bundle part. */
export function getControlTypeModifiers(
  { modifierLookup, products }: MultiPartSection,
  part: CartItemModel,
): ModifierLookup[] | undefined {
  const product = products.find(({ id }) => id === part.productId);
  const control = product?.tagLookup?.find(({ type }) => type === TagType.ControlType);
  if (!modifierLookup?.length || !control) return undefined;
  return modifierLookup.filter(
    ({ id, tags }) => tags?.includes(control.tagId) && product?.removeModifier?.includes(id),
  );
}

/** Whether the meal's part of this section offers the category or product. */
export function checkIfSelectionExists(
  { id: sectionName }: Pick<CustomisationOptionSection, 'id'>,
  id: number,
  meal: MultiPart | undefined,
): boolean {
  const part = meal?.multiPartSection.find(({ name }) => name === sectionName);
  return [...(part?.categories ?? []), ...(part?.products ?? [])].some((item) => item.id === id);
}
