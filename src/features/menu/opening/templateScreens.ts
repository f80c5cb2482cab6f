import type { AppDispatch } from '@zor/common/data/store/store';
import { cartActions } from '@zor/common/data/cart/slice';
import { EditMode, ProductRoute } from '@zor/common/domain/product/constants';
import { generateCustomisationOptionsData } from '@zor/common/domain/product/optionSections';
import { getRegion } from '@zor/common/domain/region';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory } from '@zor/common/domain/types/menu';

import type { ProductScreenParams } from '../../../navigation/routes';

type Opening = Pick<ProductScreenParams, 'category' | 'editMode' | 'cartItem'>;
type StoreAction = Parameters<AppDispatch>[0];
type PartAction = (part: { index: number; cartItem: CartItemModel }) => StoreAction;

const { clearBundleItem, clearTacoItem, clearVUVIItem } = cartActions;
const { updateBundleItem, updateTacoItem, updateVUVIItem } = cartActions;

const preload = (action: PartAction, parts: CartItemModel[] = [], first = 0) =>
  parts.map((cartItem, position) => action({ index: first + position, cartItem }));

/** None, or those of the cart line that is edited. */
const startParts =
  (clear: () => StoreAction, update: PartAction) =>
  ({ editMode, cartItem }: Opening) => [
    clear(),
    ...preload(update, editMode === EditMode.MODIFY_CART_ITEM ? cartItem?.parts : []),
  ];

/** A kids meal lists its main product last; the other parts follow that product's own sections. */
function preloadKidsMeal({ category, cartItem }: Opening) {
  const parts = cartItem?.parts ?? [];
  const kidsMeal = category as MenuCategory;
  const main = kidsMeal.products?.find(({ id }) => id === parts.at(-1)?.productId);
  const sections = main && generateCustomisationOptionsData(main, getRegion(), kidsMeal);
  return sections?.length ? preload(updateVUVIItem, parts.slice(0, -1), sections.length) : [];
}

interface TemplateScreen {
  name:
    | 'CustomizableProduct'
    | 'TacoProduct'
    | 'SimpleCustomisableProduct'
    | 'NonCustomisableProduct'
    | 'ProductBundle'
    | 'VUVIProduct';
  /** Brings the parts that the screen reads from the store into their first state. */
  prepareParts?: (opening: Opening) => StoreAction[];
}

const bundle: TemplateScreen = {
  name: 'ProductBundle',
  prepareParts: startParts(clearBundleItem, updateBundleItem),
};

/** The screen for each kind of product. */
export const templateScreens: Record<ProductRoute, TemplateScreen> = {
  [ProductRoute.ComplexCustomisable]: {
    name: 'CustomizableProduct',
    // While a meal's part is customised, the other parts must stay.
    prepareParts: ({ editMode, cartItem }) =>
      editMode === EditMode.UPDATE_VUVI_ITEM
        ? preload(updateVUVIItem, cartItem?.parts)
        : [clearVUVIItem()],
  },
  [ProductRoute.ComplexCustomisableWithMeal]: {
    name: 'CustomizableProduct',
    prepareParts: (opening) => [clearVUVIItem(), ...preloadKidsMeal(opening)],
  },
  [ProductRoute.HotDrinks]: { name: 'CustomizableProduct' },
  [ProductRoute.Tacos]: {
    name: 'TacoProduct',
    prepareParts: (opening) => [
      ...startParts(clearTacoItem, updateTacoItem)(opening),
      clearVUVIItem(),
    ],
  },
  [ProductRoute.SimpleCustomisable]: { name: 'SimpleCustomisableProduct' },
  [ProductRoute.NonCustomization]: { name: 'NonCustomisableProduct' },
  [ProductRoute.Bundles]: bundle,
  [ProductRoute.KidsBundle]: bundle,
  [ProductRoute.VUVI]: {
    name: 'VUVIProduct',
    prepareParts: startParts(clearVUVIItem, updateVUVIItem),
  },
};
