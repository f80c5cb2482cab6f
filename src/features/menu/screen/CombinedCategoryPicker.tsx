import { getTheLowestPriceInCategories } from '@zor/common/domain/menu/menuContent';
import type { MenuListEntry } from '@zor/common/domain/types/menuList';
import { t } from '@zor/common/texts';
import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { ModalListOptions } from '@zor/common/ui/modal/ModalListOptions';

import { MenuListItemTile } from '../tiles/MenuListItemTile';

interface CombinedCategoryPickerProps {
  /** The group to choose from; hidden without one. */
  entry?: MenuListEntry;
  onSelect: (entry: MenuListEntry, categoryId: number) => void;
  onClose: () => void;
}

export function CombinedCategoryPicker({ entry, onSelect, onClose }: CombinedCategoryPickerProps) {
  const title = t('OrderManagement:bundleMultipartSectionSelection');
  return (
    <BottomModal visible={!!entry} label={title} onCloseModal={onClose}>
      {entry?.combinedCategory && (
        <ModalListOptions
          title={title}
          optionData={entry.combinedCategory.data}
          enableCloseMode
          onBack={onClose}
          renderItem={(category) => (
            <MenuListItemTile
              item={category}
              price={getTheLowestPriceInCategories([category])}
              smallCard
              onPress={() => {
                onClose();
                onSelect(entry, category.id);
              }}
            />
          )}
        />
      )}
    </BottomModal>
  );
}
