import type { MenuCategory, MenuProduct, MultiPartSection } from '../types/menu';
import { ProductRoute } from './constants';
import { getProductRoute } from './routing';

export const isPlainGroup = ({ templateId }: MenuCategory) =>
  getProductRoute(templateId) === ProductRoute.NonCustomization;

/** Groups with a customisation of their own, then the products that are taken as they are. */
export interface PartOffer {
  categories: MenuCategory[];
  products: MenuProduct[];
}

export const offerOf = ({ categories = [], products }: MultiPartSection): PartOffer => ({
  categories: categories.filter((category) => !isPlainGroup(category)),
  products: [
    ...categories
      .filter(isPlainGroup)
      .flatMap((category) =>
        (category.products ?? []).map((product) => ({ ...product, tagLookup: category.tagLookup })),
      ),
    ...products,
  ],
});
