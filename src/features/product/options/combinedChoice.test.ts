/*
 * Checks how a type and a quantity resolve to one modifier, on a small set of syrups where caramel
 * is not sold with one pump. That gap drives the cases in which a quantity is replaced, a tap
 * finds nothing or an option is disabled. The remaining cases cover a missing choice and the way
 * back from a modifier to its halves.
 */
import { combine, quantitiesFor, tagsOfChoice } from './combinedChoice';

/**
 * Starts out enabled, so a true in the results below can only come from quantitiesFor.
 */
const option = (id: number) => ({ element: { id, name: String(id) }, disabled: false });
const [VANILLA, CARAMEL] = [1, 2];
/**
 * These ids must differ from those of the types, since both kinds share one tags list and are told
 * apart by id alone.
 */
const [ONE_PUMP, TWO_PUMPS] = [11, 12];
const syrups = {
  combinedModifierTypes: [VANILLA, CARAMEL].map(option),
  combinedModifierQuantity: [ONE_PUMP, TWO_PUMPS].map(option),
  modifierLookups: [
    { id: 101, name: 'Vanilla, 1 pump', price: 0.5, tags: [VANILLA, ONE_PUMP] },
    { id: 102, name: 'Vanilla, 2 pumps', price: 1, tags: [VANILLA, TWO_PUMPS] },
    { id: 202, name: 'Caramel, 2 pumps', price: 1, tags: [CARAMEL, TWO_PUMPS] },
  ],
};

// Each row gives a title, the id chosen before, the tap and the id expected after it. From 101, a
// tap on caramel first tries 2 with 11, which no lookup has, and then finds 2 with 12, which is
// 202.
it.each([
  ['a type brings the first quantity', undefined, { type: VANILLA }, 101],
  ['a quantity brings the first type', undefined, { quantity: TWO_PUMPS }, 102],
  ['the other half stays', 102, { type: CARAMEL }, 202],
  ['unless that pair is not sold', 101, { type: CARAMEL }, 202],
  ['a quantity never brings another type', 202, { quantity: ONE_PUMP }, undefined],
])('%s', (_, chosen, tapped, modifier) => {
  expect(combine(syrups, chosen, tapped)?.id).toBe(modifier);
});

it('offers each type in its own quantities, at their prices', () => {
  // Without a type, a quantity is enabled if at least one type is sold in it, so one pump is
  // enabled thanks to vanilla.
  const disabled = (type?: number) => quantitiesFor(syrups, type).map((option) => option.disabled);
  expect([undefined, VANILLA, CARAMEL].map(disabled)).toEqual([
    [false, false],
    [false, false],
    [true, false],
  ]);
  // One pump has no caramel modifier to take a price from; two pumps get theirs from 202.
  expect(quantitiesFor(syrups, CARAMEL).map(({ element }) => element.price)).toEqual([
    undefined,
    1,
  ]);
});

it('shows the halves of what is chosen', () => {
  expect(tagsOfChoice(syrups, 202)).toEqual({ type: CARAMEL, quantity: TWO_PUMPS });
  expect(tagsOfChoice(syrups, undefined)).toEqual({ type: undefined, quantity: undefined });
});
