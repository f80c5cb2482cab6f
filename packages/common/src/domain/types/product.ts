import type {
  CommonSection,
  MenuCategory,
  ModifierLookup,
  MultiPart,
  MultiPartSection,
} from './menu';

/** From a section id to the chosen tag value (one text) or modifier ids. */
export type CustomizableOptionState = Record<string, (string | number)[]>;

/** From a meal part's name to the chosen product id. */
export type MealCustomizeOptions = Record<string, number>;

/** From a meal part's name to the id of its removed modifier. */
export type MealRemoveModifierOptions = Record<string, number>;

export interface CustomisationElement {
  id: string | number;
  name: string;
  price?: number;
  nutritionalInfo?: string;
  imageTopDownUrl?: string;
  imageAngleUrl?: string;
  withoutImage?: boolean;
  displayOrder?: number;
  controlType?: string;
  size?: string;
  description?: string;
  isItemOnly?: boolean;
}

export interface CustomisationOption {
  element: CustomisationElement;
  disabled: boolean;
  /** The category behind a meal option that opens a customisation of its own. */
  categoryElement?: MenuCategory;
}

export interface CombinedOptionData {
  combinedModifierTypes: CustomisationOption[];
  combinedModifierQuantity: CustomisationOption[];
  modifierLookups: ModifierLookup[];
}

export interface CustomisationOptionSection {
  id: string;
  title: string;
  subTitle?: string;
  displayOrder?: number;
  isRequired: boolean;
  data?: CustomisationOption[];
  isMultiple?: boolean;
  maximumSelection?: number;
  footerTitle?: string;
  commonSection?: CommonSection;
  multipartSection?: MultiPartSection;
  multiPart?: MultiPart;
  combinedData?: CombinedOptionData;
  revertedToggleData?: CustomisationOption[];
}

/** The single choice of the simple customisable sheet. */
export interface SimpleCustomisableOption {
  element: { label: string; id: number; price: number; nutritionalInfo?: string };
}

/** A removal switch of the simple customisable sheet; off means removed. */
export interface CustomisationToggle {
  label: string;
  id: number;
  value: boolean;
}
