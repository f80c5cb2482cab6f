/*
 * Lists what one part of a bundle offers in a bottom modal. Categories and products from offerOf
 * share one list, and the kind of entry decides where it goes: pressing a category calls
 * onCustomise, adding a product calls onTake. It keeps no state, so the caller controls
 * visibility, and both closing and going back run onClose.
 */
import { offerOf } from '@zor/common/domain/product/partOffer';
import type { MenuCategory, MenuProduct, MultiPartSection } from '@zor/common/domain/types/menu';
import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { isCategory } from '@zor/common/ui/order/MultipartOption';
import { ProductMultipartSectionSelection } from '@zor/common/ui/order/ProductMultipartSectionSelection';
import { useMemo } from 'react';

interface PartSelectionProps {
  section: MultiPartSection;
  visible: boolean;
  onCustomise: (category: MenuCategory) => void;
  onTake: (product: MenuProduct) => void;
  onClose: () => void;
}

/** The list of what can be chosen for one part of a bundle. */
export function PartSelection({
  section,
  visible,
  onCustomise,
  onTake,
  onClose,
}: PartSelectionProps) {
  // Categories come before products, and the list is rebuilt only when section changes.
  const entries = useMemo(() => {
    const { categories, products } = offerOf(section);
    return [...categories, ...products];
  }, [section]);
  return (
    <BottomModal visible={visible} onCloseModal={onClose} label={section.name}>
      <ProductMultipartSectionSelection
        selectionData={entries}
        onPress={(entry) => isCategory(entry) && onCustomise(entry)}
        onAddtoBundleItem={(entry) => !isCategory(entry) && onTake(entry)}
        onBack={onClose}
      />
    </BottomModal>
  );
}
