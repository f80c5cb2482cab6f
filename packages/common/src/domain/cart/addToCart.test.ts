/*
 * Checks the add button's title: without a common section the other inputs do not matter, and a
 * meal id of 0 counts as a choice made.
 */
import { mapButtonTitle } from './addToCart';

const add = 'ADD TO YOUR ORDER';

it.each<[boolean, number | undefined, boolean, string]>([
  [false, undefined, false, add],
  [true, undefined, true, 'SELECT A MEAL OR AN ITEM'],
  [true, 0, true, add],
  [true, 2301, false, 'MAKE REQUIRED SELECTIONS'],
])('titles the button (offer %p, meal %p, valid %p)', (offer, meal, isSelectionValid, title) => {
  expect(
    mapButtonTitle({
      hasCommonSection: offer,
      selectedMealId: meal,
      locale: 'AU',
      isSelectionValid,
    }),
  ).toBe(title);
});
