import { OrderManagementTexts, textsOf } from '../../texts';
import type { Region } from '../region';

export enum EditMode {
  ADD_CART_ITEM = 'ADD_CART_ITEM',
  MODIFY_CART_ITEM = 'MODIFY_CART_ITEM',
  UPDATE_BUNDLE_ITEM = 'UPDATE_BUNDLE_ITEM',
  UPDATE_TACO_ITEM = 'UPDATE_TACO_ITEM',
  UPDATE_VUVI_ITEM = 'UPDATE_VUVI_ITEM',
}

export enum ProductRoute {
  ComplexCustomisable = 'ComplexCustomisable',
  ComplexCustomisableWithMeal = 'ComplexCustomisableWithMeal',
  SimpleCustomisable = 'SimpleCustomisable',
  Bundles = 'Bundles',
  Tacos = 'Tacos',
  NonCustomization = 'NonCustomization',
  HotDrinks = 'HotDrinks',
  VUVI = 'VUVI',
  KidsBundle = 'KidsTemplate',
}

export const TemplateId = { HotDrinks: 'Hot-Drinks-Template' } as const;

/** Value of a modifier's control-type tag: a removal shown as a switch that is on by default. */
export const ControlType = { InvertedToggle: 'InvertedToggle' } as const;

/** Ids of the modifier sections, also their keys in the customer's selection. */
export const SectionTitle = {
  ExtraFilling: 'extraFilling',
  ExtraModifier: 'extras',
  RemoveModifier: 'removeIngredient',
} as const;
export type SectionTitle = (typeof SectionTitle)[keyof typeof SectionTitle];

export const TestingId = {
  CustomiseToggle: 'SIMPLE_CUSTOMISABLE_PRODUCT_TOGGLE',
  OptionNutritionalInfo: 'PRODUCT_NUTRITIONAL_INFO',
  SimpleCustomisableOption: 'SIMPLE_COSTUMISABLE_RADIO_BUTTON_OPTION',
} as const;

/** Points scrolled before a product screen shows its sticky header. */
export const STICKY_HEADER_DISPLAY_VALUE = 350;

/** The `type` texts of the server's tag lookup entries. */
export const TagType = {
  CoffeeModifierGroup: 'CoffeeModifierGroup',
  CombinedModifierGroup: 'CombinedModifierGroup',
  CombinedModifierQuantity: 'CombinedModifierQuantity',
  CombinedModifierType: 'CombinedModifierType',
  Filling: 'Filling',
  ProductType: 'ProductType',
  Size: 'Size',
  SpiceLevel: 'Spice Level',
  TacoType: 'TacoType',
  ProductQuantity: 'Product Quantity',
  TemplateID: 'TemplateId',
  ControlType: 'ModifierControlType',
  CategoryType: 'CategoryType',
  FeaturedType: 'FeaturedType',
  FeaturedImageApp: 'FeaturedImageApp',
  FeaturedImageWeb: 'FeaturedImageWeb',
  ChurrosFillings: 'Churros Fillings',
  MaxSelection: 'MaxSelection',
  VUVIDivision: 'VUVI Division',
} as const;
export type TagType = (typeof TagType)[keyof typeof TagType];

/** Id of the make-it-a-meal choice section; no tag of the server. */
export const InternalTagType = { VUVI: 'VUVI' } as const;

export const MenuTestingId = {
  singleProductModalOverlay: 'SINGLE_PRODUCT_MODAL_OVERLAY',
} as const;

/** The five modifier lists of a cart line, in the order in which they are walked. */
export const productCustomizationList = [
  'addFilling',
  'addModifier',
  'extraModifier',
  'removeModifier',
  'extraFilling',
] as const;
export type ProductCustomizationKey = (typeof productCustomizationList)[number];

export const HOT_DRINKS_MODIFIERS = ['extraModifier', 'removeModifier'] as const;

export const RETRIEVE_MODE = { ADD: 'ADD', EXTRAS: 'EXTRAS' } as const;
export type RetrieveMode = (typeof RETRIEVE_MODE)[keyof typeof RETRIEVE_MODE];

export const productCustomizationKeyMapper: Record<ProductCustomizationKey, SectionTitle> = {
  addFilling: SectionTitle.ExtraFilling,
  addModifier: SectionTitle.ExtraModifier,
  extraModifier: SectionTitle.ExtraModifier,
  removeModifier: SectionTitle.RemoveModifier,
  extraFilling: SectionTitle.ExtraFilling,
};

/** The word before a modifier's name in a cart line's description. */
export const addCustomisationPrefix = (listName: string, isSubstitute?: boolean) => {
  if (listName === 'removeModifier') return 'No';
  if (listName.includes('extra')) return 'Extra';
  return isSubstitute ? 'Sub' : 'Add';
};

export interface CustomisationOptionConfig {
  key: SectionTitle;
  title: string;
  /** Holds the limit in digits: they are replaced when a product sets another one. */
  subTitle?: string;
  displayOrder: number;
  footerTitle: string;
  isMultiple: boolean;
  maximumSelection?: number;
}

/** The modifier sections, by the cart line's list that fills them. */
export const getCustomisationOptionMapper = (
  region: Region,
): Record<ProductCustomizationKey, CustomisationOptionConfig> => {
  const texts = textsOf(OrderManagementTexts, region);
  const extras = {
    key: SectionTitle.ExtraModifier,
    title: texts.addExtraSection,
    subTitle: texts.add6ExtraSection,
    displayOrder: 3,
    footerTitle: 'EXTRAS',
    isMultiple: true,
    maximumSelection: 6,
  };
  const fillings = {
    key: SectionTitle.ExtraFilling,
    title: texts.addExtraFillingSection,
    subTitle: texts.add2ExtraSection,
    displayOrder: 4,
    footerTitle: 'EXTRA FILLINGS',
    isMultiple: true,
    maximumSelection: 2,
  };
  return {
    extraModifier: { ...extras },
    addModifier: { ...extras },
    addFilling: { ...fillings },
    extraFilling: { ...fillings },
    removeModifier: {
      key: SectionTitle.RemoveModifier,
      title: texts.removeIngredientSection,
      displayOrder: 5,
      footerTitle: 'REMOVE INGREDIENT',
      isMultiple: true,
    },
  };
};

export interface CustomisationConfig {
  title: string;
  displayOrder: number;
  displayImage: boolean;
  displayPrice: boolean;
  displayNutritionalInfo: boolean;
}

/** The sections whose choices pick a product variant, by tag type; other types get no section. */
export const getCustomisationMapper = (
  region: Region,
): Partial<Record<string, CustomisationConfig>> => {
  const texts = textsOf(OrderManagementTexts, region);
  const plain = { displayImage: false, displayPrice: false, displayNutritionalInfo: false };
  const full = { displayImage: true, displayPrice: true, displayNutritionalInfo: true };
  return {
    [InternalTagType.VUVI]: { ...full, title: texts.selectVuviItem, displayOrder: 1 },
    [TagType.Filling]: { ...full, title: texts.mainFillingSection, displayOrder: 2 },
    [TagType.Size]: { ...plain, title: texts.sizeSection, displayOrder: 3, displayPrice: true },
    [TagType.SpiceLevel]: { ...plain, title: texts.spiceLevelSection, displayOrder: 4 },
    [TagType.TacoType]: { ...plain, title: texts.tacoTypeSection, displayOrder: 0 },
    [TagType.ProductQuantity]: {
      ...plain,
      title: texts.productQuantitySection,
      displayOrder: 0,
      displayPrice: true,
    },
  };
};
