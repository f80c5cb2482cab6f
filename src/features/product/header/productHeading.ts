import type { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';

import type { ChosenTexts } from './ProductTexts';

/** What the large header and the one that sticks to the top of the screen have in common. */
export interface ProductHeadingProps extends ChosenTexts {
  name: string;
  /** The price from which the product starts. */
  price?: number;
  hidePrice?: boolean;
  onGoBack: () => void;
  /** The button leads back, to where the product is a part; otherwise it closes the product. */
  gobackMode?: boolean;
  category?: { name: string; templateId?: string };
  editMode?: EditMode;
  /** The finished line; none while a choice is missing. */
  cartItems?: CartItemModel[];
}
