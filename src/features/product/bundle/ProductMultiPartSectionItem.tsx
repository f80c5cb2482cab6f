/*
 * Draws one bundle part as a PartCard and, once an item is chosen, a switch for each modifier that
 * getControlTypeModifiers finds. The item comes from the parent and is never changed here: a
 * switch builds a new item with toggleRemoval and hands it to updateItem.
 */
import { getControlTypeModifiers } from '@zor/common/domain/product/chosenParts';
import { getMultipartSectionImage } from '@zor/common/domain/product/routing';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MultiPartSection } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';

import { RevertedToggleData } from '../options/RevertedToggleData';
import { PartCard } from '../parts/PartCard';
import { asksForSelection, describeChoice, toggleRemoval } from './bundleParts';

interface ProductMultiPartSectionItemProps {
  multiPartSection: MultiPartSection;
  multiPartSectionItem?: CartItemModel;
  onPress: () => void;
  onReset: () => void;
  updateItem: (item: CartItemModel) => void;
  /**
   * Left undefined by the parent when there is no other part to copy this choice to.
   */
  handleOnApplyAll?: () => void;
}

/** One part of a bundle, with switches for what can be left out of it. */
export function ProductMultiPartSectionItem({
  multiPartSection: section,
  multiPartSectionItem: item,
  onPress,
  onReset,
  updateItem,
  handleOnApplyAll,
}: ProductMultiPartSectionItemProps) {
  // An empty part has no description, so the card falls back to its prompt and the image is looked
  // up without a chosen one.
  const chosen = item && describeChoice(section, item);
  // The switches are reverted: one is on while its modifier is absent from removeModifier. With no
  // removeModifier list at all, every switch is on.
  return (
    <PartCard
      kind="Bundle"
      name={section.name}
      imageUrl={getMultipartSectionImage(section, chosen?.imageUrl)}
      chosen={chosen}
      prompt={
        asksForSelection(section)
          ? t('OrderManagement:bundleProductSectionSelection')
          : t('OrderManagement:defaultBundleSelectionText')
      }
      onPress={onPress}
      onReset={onReset}
      onApplyAll={handleOnApplyAll}
    >
      {item &&
        getControlTypeModifiers(section, item)?.map((modifier) => (
          <RevertedToggleData
            key={modifier.id}
            id={modifier.id}
            name={modifier.name}
            selected={!item.removeModifier?.some(({ id }) => id === modifier.id)}
            onChange={() => updateItem(toggleRemoval(item, modifier))}
            testId={`BundleMultiPartItemCheckbox-${modifier.name}`}
            nameTestId={`BundleMultiPartItemCheckboxText--${modifier.name}`}
          />
        ))}
    </PartCard>
  );
}
