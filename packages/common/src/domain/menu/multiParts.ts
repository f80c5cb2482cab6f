/*
 * Turns the multi-part entries of a menu category into priced parts with categories of their own.
 * Bundles go through flattenMultiParts, which has multipartSectionMapper split each part by
 * product type, while kids meals and tacos have separate mappers. Prices are built from the bottom
 * up: lowestPrice over the products of a part, then the sum over the parts.
 */
import type { Region } from '../region';
import { ProductRoute, TagType } from '../product/constants';
import { getProductRoute } from '../product/routing';
import type {
  MenuCategory,
  MenuProduct,
  MultiPart,
  MultiPartSection,
  TagLookupEntry,
} from '../types/menu';
import { currentLanguage } from '../../texts';
import { AddCategoryTags } from './categoryTags';
import { sortByDisplayOrder } from './displayOrder';
import { addHotDrinkTags } from './hotDrinkTags';
import { lowestPrice } from './lowestPrice';
import { sumOfPrices } from './sumOfPrices';

/**
 * A part without a lookup stops the mapping with its name in the error, instead of passing for a
 * part that has no product types. An empty array is accepted.
 */
function tagLookupOf(part: MultiPartSection): TagLookupEntry[] {
  if (!part.tagLookup) throw new Error(`Part "${part.name}" has no tags`);
  return part.tagLookup;
}

/**
 * Using || also turns an empty URL into undefined, which ?? would keep. Both keys exist on the
 * result even if the item had neither.
 */
const withoutEmptyImages = <T extends { imageTopDownUrl?: string; imageAngleUrl?: string }>(
  item: T,
): T => ({
  ...item,
  imageTopDownUrl: item.imageTopDownUrl || undefined,
  imageAngleUrl: item.imageAngleUrl || undefined,
});

/** The category made of one product type of a part; its id is the position of that type. */
function productTypeCategory(
  part: MultiPartSection,
  productType: TagLookupEntry,
  position: number,
  received: MenuProduct[],
): MenuCategory {
  // Only the first product decides the template, so received must not be empty;
  // multipartSectionMapper returns before the call in that case.
  const template = tagLookupOf(part).find(
    ({ type, tagId }) => type === TagType.TemplateID && received[0].tags?.includes(tagId),
  );
  // The template moves up to the category and the product type becomes its name, so both tags
  // leave the products: with template 5 and type 73, the tags [5, 73, 8] become [8].
  const products = received.map((product) => ({
    ...withoutEmptyImages(product),
    tags: product.tags?.filter((id) => id !== template?.tagId && id !== productType.tagId),
  }));
  const [{ imageTopDownUrl, imageAngleUrl, description }] = products;
  // The category borrows its description and images from its first product, and takes its place in
  // the display order from the position of its type.
  const category = AddCategoryTags({
    id: position,
    name: productType.value,
    description: description || undefined,
    imageTopDownUrl,
    imageAngleUrl,
    displayOrder: position,
    tags: template ? [template.tagId] : [],
    products,
    tagLookup: part.tagLookup,
    modifierLookup: part.modifierLookup,
    modifierOverrideLookup: part.modifierOverrideLookup,
  });
  // templateId is not among the fields passed in above, so the route can only be read from the
  // result of AddCategoryTags.
  return getProductRoute(category.templateId) === ProductRoute.HotDrinks
    ? addHotDrinkTags(category)
    : category;
}

/** The parts of a bundle or meal, their products split into one category for each product type. */
export const multipartSectionMapper = (multiPart: MultiPart): MultiPartSection[] =>
  (multiPart.multiPartSection ?? []).flatMap((part) => {
    const tagLookup = tagLookupOf(part);
    // Products that no type has claimed yet. One that carries the tags of two types goes to the
    // type that comes first in the lookup, and so appears once.
    let products = part.products;
    const categories = tagLookup
      .filter(({ type }) => type === TagType.ProductType)
      .flatMap((productType, position) => {
        const isOfType = ({ tags }: MenuProduct) => tags?.includes(productType.tagId) ?? false;
        const taken = products.filter(isOfType);
        // Types without products still count in position, so ids can have gaps: if the second of
        // three types is empty, the categories get the ids 0 and 2.
        if (taken.length === 0) return [];
        products = products.filter((product) => !isOfType(product));
        return productTypeCategory(part, productType, position, taken);
      });
    // This holds only for a part that had no products to begin with, since each product ends up
    // either in a category or in the rest.
    if (categories.length === 0 && products.length === 0) return [];

    const { name, displayOrder, modifierLookup, imageTopDownUrl, imageAngleUrl } = part;
    // The price covers the products in the categories as well as the rest. The rest get the
    // tagLookup themselves, because the returned part does not carry it.
    return withoutEmptyImages({
      name,
      displayOrder,
      price: lowestPrice(part.products),
      categories,
      products: sortByDisplayOrder(products.map((product) => ({ ...product, tagLookup }))),
      modifierLookup,
      imageTopDownUrl,
      imageAngleUrl,
    });
  });

/** One category for each kids meal: its first part is the product, the others are the meal. */
export const mapComplexCustomisationWithMeal = (
  category: MenuCategory,
  region: Region = currentLanguage(),
): MenuCategory[] =>
  sortByDisplayOrder(
    (category.multiPart ?? []).map((multiPart) => {
      // Sorting must come before the split, as it decides which part is the main one. There must
      // be at least one part.
      const [main, ...others] = sortByDisplayOrder(multiPart.multiPartSection);
      const price = [main, ...others].reduce((sum, part) => sum + lowestPrice(part.products), 0);
      const { id, name, description, imageAngleUrl, imageTopDownUrl } = multiPart;
      // In the US all meals share the category's displayOrder. The price on the inner multiPart
      // includes the main part, although its multiPartSection lists only the others: lowest prices
      // of 5 and 2 give 7.
      return AddCategoryTags({
        id,
        name,
        description,
        imageAngleUrl,
        imageTopDownUrl,
        displayOrder: region === 'US' ? category.displayOrder : multiPart.displayOrder,
        tags: category.tags,
        products: main.products,
        tagLookup: [...(category.tagLookup ?? []), ...tagLookupOf(main)],
        modifierLookup: main.modifierLookup,
        modifierOverrideLookup: main.modifierOverrideLookup ?? [],
        multiPart: [{ ...multiPart, price, multiPartSection: others }],
      });
    }),
  );

/**
 * Parts without products are gone before the sum, and a multi-part without sections gets the price
 * 0. The result keeps the order of the input.
 */
export const flattenMultiParts = (
  category: MenuCategory,
  region: Region = currentLanguage(),
): MultiPart[] =>
  (category.multiPart ?? []).map((multiPart) => {
    const { id, name, menuFlowId, description, imageAngleUrl, imageTopDownUrl } = multiPart;
    const parts = sortByDisplayOrder(multipartSectionMapper(multiPart));
    return withoutEmptyImages({
      id,
      name,
      menuFlowId,
      description,
      multiPartSection: parts,
      price: sumOfPrices(parts),
      tags: category.tags,
      tagLookup: category.tagLookup,
      templateId: category.templateId,
      imageAngleUrl,
      imageTopDownUrl,
      displayOrder: region === 'US' ? category.displayOrder : undefined,
    });
  });

/** A taco is one part with one category, which shares the template of the whole taco category. */
export function mapTacoCategory(category: MenuCategory): MenuCategory {
  const multiPart = (category.multiPart ?? []).map((choice) => {
    const parts = choice.multiPartSection.map((part, position) => {
      const { name, displayOrder, products, tagLookup, modifierLookup } = part;
      const price = lowestPrice(products);
      // The id is the index before the parts are sorted, so it does not follow the display order.
      // The optional reads let a part without products through.
      const taco = AddCategoryTags({
        id: position,
        name,
        description: products[0]?.description,
        imageTopDownUrl: products[0]?.imageTopDownUrl,
        imageAngleUrl: products[0]?.imageAngleUrl,
        displayOrder,
        tags: [],
        products,
        tagLookup,
        modifierLookup,
      });
      // templateId comes after the spread so that it replaces the one AddCategoryTags may have
      // set.
      return { ...part, price, categories: [{ ...taco, price, templateId: category.templateId }] };
    });
    return { ...choice, price: sumOfPrices(parts), multiPartSection: sortByDisplayOrder(parts) };
  });
  // Each taco needs its summed price before this line, which compares whole tacos and not their
  // parts.
  return { ...category, multiPart, price: lowestPrice(multiPart) };
}

/**
 * Each product takes the category's lookup along, so its tag ids can be resolved apart from the
 * category.
 */
export const flattenNonCustomisableProducts = ({
  products = [],
  tagLookup,
}: MenuCategory): MenuProduct[] =>
  sortByDisplayOrder(products.map((product) => ({ ...product, tagLookup })));
