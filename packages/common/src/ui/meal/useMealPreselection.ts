import { useEffect, useEffectEvent, useRef } from 'react';

import { getPreselectedVuviOptionsId } from '../../domain/product/chosenParts';
import { getAutoSelectedMealOption } from '../../domain/product/mealOptions';
import type { CartItemModel } from '../../domain/types/cart';
import type { CustomisationOption } from '../../domain/types/product';

/** Chooses the parts of a meal that is edited, once, and else an option that has no alternative. */
export const useMealPreselection = (
  options: CustomisationOption[],
  selectedId: string | number | undefined,
  parts: readonly CartItemModel[] | undefined,
  select: (id: string | number) => void,
) => {
  const isApplied = useRef(false);
  const choose = useEffectEvent(select);

  useEffect(() => {
    if (parts?.length && !isApplied.current) {
      isApplied.current = true;
      getPreselectedVuviOptionsId(options, parts).forEach((id) => choose(id));
      return;
    }
    const only = getAutoSelectedMealOption(options)?.element.id;
    if (only === undefined || Number(only) === selectedId) return;
    // The screen's own choices of this moment come first.
    const timer = setTimeout(() => choose(only), 0);
    return () => clearTimeout(timer);
  }, [options, selectedId, parts]);
};
