/*
 * Shows the meal button and the meal sections in fixed states, fed by sample data kept in module
 * constants. Each Part holds the choice, modifier and expanded state that its MakeItAMealSection
 * reads and updates, so sections act independently even where two of them show the same sides.
 * Presses on the buttons do nothing.
 */
import type { MultiPartSection } from '@zor/common/domain/types/menu';
import { MakeItAMealButton } from '@zor/common/ui/meal/MakeItAMealButton';
import { MakeItAMealSection } from '@zor/common/ui/meal/MakeItAMealSection';
import { useState } from 'react';

import { Sample } from './Sample';

const noop = () => {};
/**
 * Index 0 becomes id 1 at price 3, index 3 becomes id 4 at price 4.5.
 */
const drinks = ['Cola', 'Lemonade', 'Sparkling water with lime', 'Apple juice'].map(
  (name, index) => ({ id: index + 1, name, price: 3 + index / 2, nutritionalInfo: '420' }),
);
/**
 * The 5 in removeModifier points at Salsa in the same section's modifierLookup, so change both
 * together. The names serve as React keys and must differ.
 */
const parts: MultiPartSection[] = [
  {
    name: 'Sides',
    products: [
      { id: 21, name: 'Corn chips', price: 4, removeModifier: [5] },
      { id: 22, name: 'Fries', price: 5 },
    ],
    modifierLookup: [{ id: 5, name: 'Salsa', price: 0 }],
  },
  {
    name: 'Drinks',
    products: drinks,
    categories: [{ id: 31, name: 'Iced coffee', products: [{ id: 32, name: 'Latte', price: 5 }] }],
  },
];

const Part = ({ part, error }: { part: MultiPartSection; error?: boolean }) => {
  const [selectedId, setSelectedId] = useState<string | number>();
  const [staysIn, setStaysIn] = useState(true);
  // Read on the first render only: the section in error starts collapsed, the others expanded.
  const [isOpen, setOpen] = useState(!error);
  return (
    <MakeItAMealSection
      id={part.name}
      multipartSection={part}
      selectedId={selectedId}
      updateSelectedId={setSelectedId}
      applyRemoveModifier={staysIn}
      updateApplyRemoveModifier={setStaysIn}
      onCustomisableOptionSelection={noop}
      error={error}
      expand={isOpen}
      handleUpdateExpandList={(_, wasOpen) => setOpen(!wasOpen)}
    />
  );
};

export const MealSection = () => (
  <>
    <Sample name="MakeItAMealButton: plain, chosen, off">
      <MakeItAMealButton onPress={noop} />
      <MakeItAMealButton onPress={noop} checked />
      <MakeItAMealButton onPress={noop} mealDisabled />
    </Sample>
    <Sample name="MakeItAMealSection: sides, drinks of two kinds, in error" gap={0}>
      {parts.map((part) => (
        <Part key={part.name} part={part} />
      ))}
      <Part part={parts[0]} error />
    </Sample>
  </>
);
