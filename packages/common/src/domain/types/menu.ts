import type { TimeZoneInfo, TradingDay } from './restaurant';

export interface TagLookupEntry {
  tagId: number;
  /** A `TagType`. */
  type: string;
  value: string;
  tagDisplayOrder: number;
  tagAttribute?: { fillingTitle?: string };
  attributes?: { selection?: { min?: number | string; max?: number | string } };
}

interface Pictures {
  imageTopDownUrl?: string;
  imageAngleUrl?: string;
}

/** One extra, filling, removable ingredient or hot-drink option. */
export interface ModifierLookup extends Pictures {
  id: number;
  name: string;
  price: number;
  tags?: number[];
  nutritionalInfo?: string;
  displayOrder?: number;
  /** Only on overrides: the product whose modifier this entry replaces. */
  productId?: number;
}

export interface HotDrinkModifierGroup {
  tagLookup: TagLookupEntry;
  modifierLookups: ModifierLookup[];
}

export interface CombinedModifierGroup {
  combinedModifierQuantity: TagLookupEntry[];
  combinedModifierTypes: TagLookupEntry[];
  modifierLookups: ModifierLookup[];
}

export interface MenuProduct extends Pictures {
  id: number;
  posPlu?: string;
  name: string;
  description?: string;
  price: number;
  displayOrder?: number;
  tags?: number[];
  nutritionalInfo?: string;
  allergenInfo?: string;
  menuFlowId?: number;
  addModifier?: number[];
  extraModifier?: number[];
  removeModifier?: number[];
  addFilling?: number[];
  extraFilling?: number[];
  defaultFilling?: number[];
  defaultModifier?: number[];

  // Added by the conversion, the last three on hot drinks only.
  tagLookup?: TagLookupEntry[];
  requiredList?: string[];
  modifierGroups?: Record<string, HotDrinkModifierGroup>;
  combinedModifierGroups?: Record<string, CombinedModifierGroup>;
}

export interface CategoryTagValue extends Pictures {
  value: string;
  price: number;
  nutritionalInfo?: string;
  displayOrder?: number;
  /** Title of the section in which this value is chosen. */
  tagAttribute?: string;
}

export interface CategoryTag {
  type: string;
  data: CategoryTagValue[];
}

export interface MenuCategory extends Pictures {
  id: number;
  name: string;
  description?: string;
  displayOrder?: number;
  tags?: number[];
  tagLookup?: TagLookupEntry[];
  modifierLookup?: ModifierLookup[];
  modifierOverrideLookup?: ModifierLookup[];
  products?: MenuProduct[];
  multiPart?: MultiPart[];
  /** Ids of the make-it-a-meal blocks offered with the category. */
  commonSection?: number[];

  // Added by the conversion.
  categoryTags?: CategoryTag[];
  /** From the key of a complete set of choices to the product's id. */
  categoryTagMapper?: Record<string, number>;
  templateId?: string;
  categoryType?: string;
  /** Cheapest price; taco categories only. */
  price?: number;
}

/** One part of a bundle, meal, taco choice or kids meal. */
export interface MultiPartSection extends Pictures {
  name: string;
  displayOrder?: number;
  products: MenuProduct[];
  tagLookup?: TagLookupEntry[];
  modifierLookup?: ModifierLookup[];
  modifierOverrideLookup?: ModifierLookup[];

  // Added by the conversion.
  categories?: MenuCategory[];
  price?: number;
}

export interface MultiPart extends Pictures {
  id: number;
  name: string;
  description?: string;
  menuFlowId?: number;
  displayOrder?: number;
  multiPartSection: MultiPartSection[];

  // Added by the conversion.
  price?: number;
  tags?: number[];
  tagLookup?: TagLookupEntry[];
  templateId?: string;
}

/** Whatever holds products and the modifiers they name: a category, a part, a lifted product. */
export type ProductContainer = Pick<
  MenuCategory,
  | 'products'
  | 'tagLookup'
  | 'modifierLookup'
  | 'modifierOverrideLookup'
  | 'templateId'
  | 'imageTopDownUrl'
> & { name?: string };

export interface MenuSubSection {
  id: number;
  title: string;
  displayOrder?: number;
  categories?: MenuCategory[];
  products?: MenuProduct[];
  multiParts?: MultiPart[];
}

export interface MenuSection {
  id: number;
  title: string;
  tradingHours?: TradingDay[];
  subSections: MenuSubSection[];
}

/** A block of make-it-a-meal offers. */
export interface CommonSection {
  id: number;
  title: string;
  categories: MenuCategory[];
}

export interface MenuStore {
  storeId: number;
  storeName: string;
  timeZoneInfo: TimeZoneInfo;
}

/** The answer of the menu request. */
export interface MenuResponse {
  store: MenuStore;
  menu: { posMenuId: number };
  sections?: MenuSection[];
  commonSections: CommonSection[];
}

export interface MenuStructure {
  store: MenuStore;
  sections: MenuSection[];
  commonSections: CommonSection[];
  /** From the text of an id to the "/"-separated path of its place in this structure. */
  categoryLookup: Record<string, string>;
  posMenuId: number;
}
