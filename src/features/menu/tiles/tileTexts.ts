import {
  checkForFeaturedTag,
  getProductSizeAndTitle,
  getTheLowestPriceInCategories,
} from '@zor/common/domain/menu/menuContent';
import { ProductRoute } from '@zor/common/domain/product/constants';
import { getCustomizationText } from '@zor/common/domain/product/productTexts';
import { getProductRoute } from '@zor/common/domain/product/routing';
import type { MenuCategory, MenuProduct, MultiPart } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';

import type { MenuRecord, MenuRecordHolder } from '../menuRecord';

export interface TileTexts {
  item: MenuRecord;
  /** With two decimals. */
  price?: string;
  size?: string;
  nutritionalInfo?: string;
  /** In place of the record's name. */
  substitutionalTitle?: string;
}

const productTexts = (item: MenuProduct) => {
  const { size, title } = getProductSizeAndTitle(item);
  return { item, price: item.price?.toFixed(2), size, substitutionalTitle: title };
};

/** What the tile of a menu entry says. */
export function textsOfEntry({
  category,
  multiPart,
  product,
}: MenuRecordHolder): (TileTexts & { bigCard?: true }) | undefined {
  if (category) return { item: category, price: getTheLowestPriceInCategories([category]) };
  if (multiPart) {
    const isBundle = getProductRoute(multiPart.templateId) === ProductRoute.Bundles;
    return {
      item: multiPart,
      price: multiPart.price?.toFixed(2),
      ...(isBundle && { bigCard: true }),
    };
  }
  return product && { ...productTexts(product), nutritionalInfo: product.nutritionalInfo };
}

/** Featured records come without saying of which kind they are: their template tells. */
export function textsOfFeatured(item: MenuRecord): TileTexts {
  const route = 'templateId' in item ? getProductRoute(item.templateId) : undefined;
  if (route === ProductRoute.NonCustomization) return productTexts(item as MenuProduct);
  if (route === ProductRoute.Bundles) {
    return { item, price: (item as MultiPart).price?.toFixed(2) };
  }
  return { item, price: getTheLowestPriceInCategories([item as MenuCategory]) };
}

export const featuredLabel = ({ tags, tagLookup }: MenuRecord) =>
  checkForFeaturedTag(tags, tagLookup)?.value;

/** What comes in it without a choice, else its description. */
export const describe = (item: MenuRecord) =>
  getCustomizationText(item as MenuCategory, {}) || item.description;

export const energyLine = ({
  size,
  nutritionalInfo,
}: Pick<TileTexts, 'size' | 'nutritionalInfo'>) =>
  [size, nutritionalInfo && `${nutritionalInfo}${t('OrderManagement:energyUnit')}`]
    .filter(Boolean)
    .join(' | ');
