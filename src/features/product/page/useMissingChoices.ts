/*
 * Finds the sections that lack a choice, marks them and scrolls to the first one. isSelectionValid
 * is worked out on each render and marks nothing, while validateOrder does the marking and returns
 * whether the order can go on. With no sections at all, both are true.
 */
import type { CustomisationOptionSection } from '@zor/common/domain/types/product';
import { type RefObject, useState } from 'react';

import type { ProductPageHandle } from './useRowScroll';

/** Points out the choices that are still missing, once the customer wants to order. */
export function useMissingChoices(
  sections: readonly CustomisationOptionSection[],
  isChosen: (section: CustomisationOptionSection) => boolean,
  page: RefObject<ProductPageHandle | null>,
) {
  // Holds true under the id of each missing section; the others are absent. A mark stays after its
  // choice is made, until validateOrder runs again and replaces the whole record.
  const [requiredFieldsError, setRequiredFieldsError] = useState<Record<string, boolean>>({});
  const isSelectionValid = sections.every(isChosen);

  const validateOrder = () => {
    const missing = sections.filter((section) => !isChosen(section));
    setRequiredFieldsError(Object.fromEntries(missing.map(({ id }) => [id, true])));
    // The index counts within sections, so the page's rows must have the same order: if the second
    // and third of three are missing, it scrolls to row 1.
    if (missing.length > 0) page.current?.scrollToRow(sections.indexOf(missing[0]));
    return missing.length === 0;
  };
  return { isSelectionValid, requiredFieldsError, validateOrder };
}
