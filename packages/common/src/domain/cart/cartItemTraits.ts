/*
 * Answers small questions about a cart line for other code; an absent list of modifiers or offers
 * counts as empty.
 */
import type { CartItemModel, CartModifier } from '../types/cart';

export const getIdsFromModifier = (modifiers?: readonly CartModifier[]) =>
  (modifiers ?? []).map(({ id }) => id);

export const containsModifier = (
  modifiers: CartModifier[] | undefined,
  modifier: Pick<CartModifier, 'id'>,
) => !!modifiers?.some(({ id }) => id === modifier.id);

/**
 * Only an explicit false counts as invalid; a modifier without the flag passes.
 */
export const containsInvalidModifier = ({ addModifier, extraFilling }: CartItemModel) =>
  [...(addModifier ?? []), ...(extraFilling ?? [])].some(({ isValid }) => isValid === false);

/**
 * A discount without a text to display counts as none, so callers can rely on having both.
 */
export const discountsExist = ({ productDiscountsApplied, displayText }: CartItemModel) =>
  !!productDiscountsApplied?.length && !!displayText;

export const associatedOffersExist = ({ associatedOffers }: CartItemModel) =>
  !!associatedOffers?.length;

/** "Burrito (Chicken)" becomes "Burrito Meal" when shown as a meal. */
export const mainProductName = (isMeal: boolean, { name }: CartItemModel) =>
  isMeal && name ? `${name.replace(/\s*\([^)]*\)\s*/g, '')} Meal` : name;
