/*
 * Shows the current order type as a pressable field and opens a modal with a radio row for each
 * type. Only the open state is held here; the selection belongs to the caller, which receives the
 * new value through the callback and passes the matching item back in. A type is therefore not
 * shown as selected until the caller has taken it over.
 */
import type { CollectionType } from '@zor/common/domain/order/constants';
import type { OrderTypeItem } from '@zor/common/domain/order/orderLabels';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { FormRadioItem } from './FormRadioItem';

interface OrderTypePickerProps {
  /**
   * Values must be unique, as they serve as the list's keys and decide which row is selected.
   */
  items: readonly OrderTypeItem[];
  /**
   * Must always be given, since the field reads its label without a check. Rows are compared by
   * value, so it need not be the same object as the one in items.
   */
  selectedItem: OrderTypeItem;
  onItemSelected: (value: CollectionType) => void;
}

/** A field that opens the list of order types. */
export function OrderTypePicker({ items, selectedItem, onItemSelected }: OrderTypePickerProps) {
  // The one flag drives the modal, the darker border and the expanded state that screen readers
  // announce.
  const [isOpen, setOpen] = useState(false);
  // One text names the field, the modal and its heading, and begins the accessibility label, which
  // adds the current choice after a colon.
  const title = t('OrderManagement:orderType');
  return (
    <View style={styles.block}>
      <AppText style={Typography.bodyTwo}>{title}</AppText>
      <PressableOpacity
        accessibilityLabel={`${title}: ${selectedItem.label}`}
        aria-expanded={isOpen}
        onPress={() => setOpen(true)}
        style={[styles.field, isOpen && styles.openField]}
      >
        <AppText style={styles.label}>{selectedItem.label}</AppText>
        <Image source={icons.icon_chevron_down_small} style={styles.chevron} />
      </PressableOpacity>
      <BottomModal visible={isOpen} onCloseModal={() => setOpen(false)} label={title}>
        <View style={styles.sheet}>
          <AppText role="heading" style={Typography.titleTwo}>
            {title}
          </AppText>
          {items.map(({ label, value }) => (
            <View key={value}>
              <FormRadioItem
                id={label}
                selected={value === selectedItem.value}
                selectedOption={() => {
                  // Pressing the row that is already selected also reports its value and closes
                  // the modal, so the callback has to cope with an unchanged type.
                  onItemSelected(value);
                  setOpen(false);
                }}
              >
                <AppText style={Typography.body}>{label}</AppText>
              </FormRadioItem>
              <GradientLine />
            </View>
          ))}
        </View>
      </BottomModal>
    </View>
  );
}

/**
 * The border is 2 wide whether open or closed and only its colour changes, so the layout does not
 * shift when the modal opens.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.Thin },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: Spacing.ExtraLight,
    borderWidth: 2,
    borderRadius: BorderRadius.Light,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.white,
  },
  openField: { borderColor: Colors.darkGrey },
  label: { ...Typography.bodyBold, flex: 1 },
  chevron: { width: IconSize.Regular, height: IconSize.Regular },
  sheet: { padding: Spacing.Light },
});
