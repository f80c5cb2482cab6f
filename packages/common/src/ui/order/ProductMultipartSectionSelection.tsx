/*
 * Lets the customer choose an entry for one part of a bundle from a modal list. The cheapest price
 * is worked out once over the whole list and handed to each row, which shows its surcharge against
 * it. A press goes to one of two callbacks, depending on whether the entry needs customising.
 */
import { useMemo } from 'react';

import { getMinPriceInList } from '../../domain/menu/lowestPrice';
import { ProductRoute } from '../../domain/product/constants';
import { getProductRoute } from '../../domain/product/routing';
import { t } from '../../texts';
import { ModalListOptions } from '../modal/ModalListOptions';
import { isCategory, type MultipartEntry, MultipartOption } from './MultipartOption';

export type ProductMultipartSectionSelectionProps = {
  /** What can be chosen for one part of a bundle. */
  selectionData: readonly MultipartEntry[];
  /** For entries that need a customisation screen. */
  onPress: (entry: MultipartEntry) => void;
  /** For entries that are added as they are. */
  onAddtoBundleItem: (entry: MultipartEntry) => void;
  onBack?: () => void;
};

/**
 * The category check comes first because products have no `templateId` to route by; they are added
 * directly.
 */
const needsCustomisation = (entry: MultipartEntry) =>
  isCategory(entry) && getProductRoute(entry.templateId) !== ProductRoute.NonCustomization;

export const ProductMultipartSectionSelection = ({
  selectionData,
  onPress,
  onAddtoBundleItem,
  onBack,
}: ProductMultipartSectionSelectionProps) => {
  // Recomputed only when the list itself is a new array, so changing an array in place would leave
  // old surcharges.
  const cheapestPrice = useMemo(() => getMinPriceInList(selectionData), [selectionData]);
  return (
    <ModalListOptions
      title={t('OrderManagement:bundleMultipartSectionSelection')}
      optionData={selectionData}
      onBack={onBack}
      renderItem={(entry) => (
        <MultipartOption
          entry={entry}
          cheapestPrice={cheapestPrice}
          onPress={() => (needsCustomisation(entry) ? onPress(entry) : onAddtoBundleItem(entry))}
        />
      )}
    />
  );
};
