/*
 * Turns a received menu into the structure that menu screens and id lookups read. The categories
 * of a tab are tagged and then converted by product route; some dissolve into meals, products or
 * multi-parts, which are merged with the lists the tab already has. Sorting must come before the
 * id lookup is built, because its paths hold array positions and would point at other entries
 * after a later reorder. Failures are contained per category and per tab, but the common sections
 * have no such guard.
 */
import { currentLanguage } from '../../texts';
import { ProductRoute } from '../product/constants';
import { getProductRoute } from '../product/routing';
import type { Region } from '../region';
import type {
  CommonSection,
  MenuCategory,
  MenuProduct,
  MenuResponse,
  MenuStructure,
  MenuSubSection,
  MultiPart,
} from '../types/menu';
import { AddCategoryTags } from './categoryTags';
import { sortByDisplayOrder } from './displayOrder';
import { addHotDrinkTags } from './hotDrinkTags';
import {
  flattenMultiParts,
  flattenNonCustomisableProducts,
  mapComplexCustomisationWithMeal,
  mapTacoCategory,
  multipartSectionMapper,
} from './multiParts';

/** What a received category becomes in its tab. */
interface Converted {
  category?: MenuCategory;
  meals?: MenuCategory[];
  products?: MenuProduct[];
  multiParts?: MultiPart[];
}

function convertCategory(received: MenuCategory, region: Region): Converted {
  // Becomes true once the route shows that other entries replace the category. A failure after
  // that drops the category, while an earlier one, such as in AddCategoryTags, keeps it as
  // received.
  let dissolved = false;
  try {
    const category = AddCategoryTags(received);
    switch (getProductRoute(category.templateId)) {
      case ProductRoute.HotDrinks:
        return { category: addHotDrinkTags(category) };
      case ProductRoute.Tacos:
        return { category: category.multiPart ? mapTacoCategory(category) : category };
      case ProductRoute.ComplexCustomisableWithMeal:
        dissolved = true;
        return { meals: mapComplexCustomisationWithMeal(category, region) };
      case ProductRoute.NonCustomization:
        dissolved = true;
        return { products: flattenNonCustomisableProducts(category) };
      case ProductRoute.Bundles:
      case ProductRoute.KidsBundle:
        if (!category.multiPart) return { category };
        dissolved = true;
        return { multiParts: flattenMultiParts(category, region) };
      default:
        return { category };
    }
  } catch {
    // One broken category must not cost the customer the rest of the menu.
    return dissolved ? {} : { category: received };
  }
}

/** Joins the lists that exist; absent when none does. */
function joinSorted<T extends { displayOrder?: number }>(lists: (T[] | undefined)[]) {
  // A list that exists but is empty still counts, so the result is then an empty list and not
  // undefined. The callers rely on that difference.
  const existing = lists.filter((list) => list !== undefined);
  return existing.length > 0 ? sortByDisplayOrder(existing.flat()) : undefined;
}

function convertSubSection(subSection: MenuSubSection, region: Region): MenuSubSection {
  const converted = (subSection.categories ?? []).map((item) => convertCategory(item, region));
  // A dissolved category leaves no entry here, and meals join as categories. If the only category
  // became products, this gives an empty list, which must still replace the received one below.
  const categories = joinSorted([
    subSection.categories && converted.flatMap(({ category }) => category ?? []),
    ...converted.map(({ meals }) => meals),
  ]);
  // The tab's own products go first, so they stay ahead of products from dissolved categories that
  // have the same display order.
  const products = joinSorted([subSection.products, ...converted.map((item) => item.products)]);
  const multiParts = joinSorted([
    subSection.multiParts,
    ...converted.map((item) => item.multiParts),
  ]);
  // Spreading undefined adds no key, so a list the tab never had stays absent. An empty array is
  // truthy and does overwrite the received list.
  return {
    ...subSection,
    ...(categories && { categories }),
    ...(products && { products }),
    ...(multiParts && { multiParts }),
  };
}

/**
 * Each meal takes over its category's tagLookup, even when that is undefined, so its tags can be
 * resolved without the category. Only the parts of a meal are sorted; categories and meals keep
 * their received order.
 */
const convertCommonSection = (section: CommonSection): CommonSection => ({
  ...section,
  categories: section.categories.map((category) => ({
    ...category,
    multiPart: category.multiPart?.map((meal) => ({
      ...meal,
      tagLookup: category.tagLookup,
      multiPartSection: sortByDisplayOrder(multipartSectionMapper(meal)),
    })),
  })),
});

/** The ids by which a category is found: its tacos, its products or its own. */
function idsOf(category: MenuCategory): number[] {
  const { id, multiPart, products, templateId } = category;
  const route = getProductRoute(templateId);
  // A taco category with tacos 11 and 12 is found by 11 and 12, not by its own id.
  if (route === ProductRoute.Tacos && multiPart) return multiPart.map((taco) => taco.id);
  // A category that could not be converted stands here as it was received.
  if (route === ProductRoute.ComplexCustomisableWithMeal || !Array.isArray(products)) return [id];
  return products.map((product) => product.id);
}

/** Where each id stands. The last place of an id wins, so the order of the walk matters. */
function buildCategoryLookup({
  commonSections,
  sections,
}: Pick<MenuStructure, 'commonSections' | 'sections'>) {
  // Without a prototype, a key such as "constructor" finds nothing inherited.
  const lookup: MenuStructure['categoryLookup'] = Object.create(null);

  commonSections.forEach(({ categories }, s) =>
    categories.forEach(({ multiPart }, c) =>
      multiPart?.forEach(({ id }, m) => {
        // The third meal of the second category in the first block gets
        // commonSections/0/categories/1/multiPart/2. Split at the slashes, this gives the segments
        // that jsonPathAccessor follows.
        lookup[id] = `commonSections/${s}/categories/${c}/multiPart/${m}`;
      }),
    ),
  );
  // Tabs come after the common sections and therefore win over them. Within a tab, products are
  // written last, so an id found both in a category and directly in the tab leads to the tab's
  // product.
  sections.forEach(({ subSections }, s) =>
    subSections.forEach(({ categories, multiParts, products }, u) => {
      const tab = `sections/${s}/subSections/${u}`;
      categories?.forEach((category, c) => {
        for (const id of idsOf(category)) lookup[id] = `${tab}/categories/${c}`;
      });
      multiParts?.forEach(({ id }, i) => {
        lookup[id] = `${tab}/multiParts/${i}`;
      });
      products?.forEach(({ id }, i) => {
        lookup[id] = `${tab}/products/${i}`;
      });
    }),
  );
  return lookup;
}

/** A broken tab is left out. Throws without menu or common sections, or when one of those is broken. */
export function ConvertMenuStructure(
  { store, menu, sections = [], commonSections }: MenuResponse,
  region: Region = currentLanguage(),
): MenuStructure {
  // Sections keep their received order, and only the tabs inside them are sorted.
  const converted = {
    commonSections: commonSections.map(convertCommonSection),
    sections: sections.map((section) => ({
      ...section,
      subSections: sortByDisplayOrder(section.subSections ?? []).flatMap((subSection) => {
        try {
          return [convertSubSection(subSection, region)];
        } catch {
          return [];
        }
      }),
    })),
  };
  return {
    store,
    ...converted,
    categoryLookup: buildCategoryLookup(converted),
    posMenuId: menu.posMenuId,
  };
}
