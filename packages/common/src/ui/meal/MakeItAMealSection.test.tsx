/*
 * Renders the meal section with small made-up parts and checks which ids it selects and what it
 * hands to its callbacks. Fake timers hold the deferred automatic choice back until a test runs
 * them. One shared mock collects the selected ids and is cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { CartItemModel } from '../../domain/types/cart';
import type { MenuCategory, MultiPartSection } from '../../domain/types/menu';
import { MakeItAMealSection, type MakeItAMealSectionProps } from './MakeItAMealSection';

const product = (id: number) => ({ id, name: `Drink ${id}`, price: 3, displayOrder: id });
const coffees: MenuCategory = { id: 9, name: 'Coffee', displayOrder: 9, products: [product(90)] };
const drinks = (count: number, categories: MenuCategory[] = []): MultiPartSection => ({
  name: 'Drinks',
  products: Array.from({ length: count }, (_, index) => product(index + 1)),
  categories,
});
const updateSelectedId = jest.fn();
/**
 * Each call makes a new `updateSelectedId` function, so a rerender also shows that a changed
 * callback does not repeat a choice.
 */
const section = (props: Partial<MakeItAMealSectionProps>) => (
  <MakeItAMealSection
    id="Drinks"
    multipartSection={drinks(2)}
    updateSelectedId={(id) => updateSelectedId(id)}
    applyRemoveModifier
    updateApplyRemoveModifier={jest.fn()}
    onCustomisableOptionSelection={jest.fn()}
    expand
    {...props}
  />
);

beforeEach(() => {
  jest.useFakeTimers();
  updateSelectedId.mockClear();
});
afterEach(() => jest.useRealTimers());

// Passing the same part object with `selectedId` 1 runs the effect again, which must now find its
// choice already made.
it('takes an option that has no alternative by itself, once', () => {
  const multipartSection = drinks(1);
  render(section({ multipartSection }));
  act(() => jest.runAllTimers());
  screen.rerender(section({ multipartSection, selectedId: 1 }));
  act(() => jest.runAllTimers());
  expect(updateSelectedId.mock.calls).toEqual([[1]]);
});

// Only 90 is on offer, inside the Coffee group; 77 belongs to no product here and is passed over.
it('takes the parts of an edited meal once, and leaves later choices alone', () => {
  const multipartSection = drinks(2, [coffees]);
  const preSelectedVuviParts = [{ productId: 90 }, { productId: 77 }] as CartItemModel[];
  render(section({ multipartSection, preSelectedVuviParts }));
  screen.rerender(section({ multipartSection, preSelectedVuviParts, selectedId: 2 }));
  act(() => jest.runAllTimers());
  expect(updateSelectedId.mock.calls).toEqual([[90]]);
});

// The four drinks take places 0 to 3, so Coffee is at 4, though it is the first row of its own
// group.
it('opens a group of products with its place in the whole list', () => {
  const onCustomisableOptionSelection = jest.fn();
  render(section({ multipartSection: drinks(4, [coffees]), onCustomisableOptionSelection }));
  expect(screen.getByText('SHOW ALL SOFT DRINKS (4)')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Coffee'));
  expect(onCustomisableOptionSelection).toHaveBeenCalledWith(coffees, 4);
});
