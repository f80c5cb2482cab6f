import type { CartItemModel } from '../types/cart';
import { getIdsFromModifier } from './cartItemTraits';

/**
 * What was chosen, whatever the quantity. The server's basket returns fillings among the other
 * modifiers, so the lists that it joins are compared as one.
 */
const choicesOf = (line?: CartItemModel): unknown =>
  line && [
    line.productId,
    ...[
      [line.addModifier, line.addFilling],
      [line.extraModifier, line.extraFilling],
      [line.removeModifier],
    ].map((lists) => lists.flatMap(getIdsFromModifier).sort((a, b) => a - b)),
    (line.parts ?? []).map(choicesOf),
  ];

/** Equal for lines with the same choices, before and after the server has priced them. */
export const lineIdentity = (line: CartItemModel) =>
  JSON.stringify([choicesOf(line), choicesOf(line.vuviItem) ?? null]);

/** One key for each line. It stays with the line while others come, go or change their places. */
export const cartLineKeys = (lines: CartItemModel[]): string[] => {
  const counts = new Map<string, number>();
  return lines.map((line) => {
    const identity = lineIdentity(line);
    const count = counts.get(identity) ?? 0;
    counts.set(identity, count + 1);
    return `${identity}#${count}`;
  });
};
