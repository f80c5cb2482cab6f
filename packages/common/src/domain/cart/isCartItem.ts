/*
 * Checks at run time that an unknown value has the fields a cart line needs. Small predicates are
 * combined into one guard, which calls itself for the parts and for `vuviItem`, so nested lines
 * meet the same rules as the outer one.
 */
import type { CartItemModel } from '../types/cart';

const lists = [
  'addFilling',
  'addModifier',
  'extraModifier',
  'removeModifier',
  'extraFilling',
] as const satisfies (keyof CartItemModel)[];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Null passes like undefined, so a name or a list that arrives as null is accepted and stays null.
 */
const isAbsentOr = (value: unknown, check: (given: unknown) => boolean) =>
  value === undefined || value === null || check(value);

const isListOf = (check: (entry: unknown) => boolean) => (value: unknown) =>
  Array.isArray(value) && value.every(check);

const isModifier = (value: unknown) => isRecord(value) && Number.isInteger(value.id);

/** Whether something from outside can stand in the cart: prices and the order are built from it. */
export const isCartItem = (value: unknown): value is CartItemModel =>
  isRecord(value) &&
  Number.isInteger(value.productId) &&
  Number.isInteger(value.quantity) &&
  Number(value.quantity) >= 1 &&
  Number.isFinite(value.unitPrice) &&
  Number.isFinite(value.price) &&
  isAbsentOr(value.name, (name) => typeof name === 'string') &&
  lists.every((list) => isAbsentOr(value[list], isListOf(isModifier))) &&
  isAbsentOr(value.parts, isListOf(isCartItem)) &&
  isAbsentOr(value.vuviItem, isCartItem);
