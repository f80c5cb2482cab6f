/*
 * Shows sheets and notices, one at a time, chosen by the name in open. The parent owns that name,
 * and the actions here end in its close callback. The one piece of local state is the question
 * that lies over the first sheet.
 */
import { icons } from '@zor/common/ui/artwork/icons';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { ModalContent } from '@zor/common/ui/modal/ModalContent';
import { ModalSize } from '@zor/common/ui/modal/sizes';
import { ProductMultipartSectionSelection } from '@zor/common/ui/order/ProductMultipartSectionSelection';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OpenDialogProps } from './InputDialogs';

/**
 * Entries 4 and 5 carry a templateId in place of a price, so the list mixes two kinds of entry.
 */
const entries = [
  { id: 1, name: 'Grilled chicken burrito', price: 10.5 },
  { id: 2, name: 'Slow cooked beef burrito with everything', price: 12 },
  { id: 3, name: 'Bean burrito', price: 10.5 },
  { id: 4, name: 'Bowls', templateId: '' },
  { id: 5, name: 'Tacos', templateId: '' },
  { id: 6, name: 'Quesadilla', price: 11 },
];

export const Sheets = ({ open, close }: OpenDialogProps) => {
  const [asks, setAsks] = useState(false);
  // Shared by the notice in a sheet and the one without, so that both show the same content.
  // Either button just closes the notice.
  const notice = {
    icon: icons.icon_alert,
    title: 'Order time changed',
    description: 'The restaurant is busy. Your order will be ready ten minutes later.',
    secondButtonTitle: 'Ok',
    onSecondActionTap: close,
    actionButtonTitle: 'Change time',
    onActionTap: close,
  };
  // The three BottomModals are always rendered and follow visible, whereas the plain notice exists
  // only while it is open. Its layer sets height 500 after absoluteFill: with top and height both
  // given, bottom no longer counts, so the layer covers the upper 500 units.
  return (
    <>
      <BottomModal visible={open === 'Sheet'} onCloseModal={close} label="Sheet">
        <View style={{ padding: 16 }}>
          <PrimaryBlackButton buttonName="Ask first" onClick={() => setAsks(true)} />
        </View>
        <ModalWithButton
          isVisible={asks}
          title="Sure?"
          onModalClose={() => setAsks(false)}
          primaryButton={{
            name: 'Close all',
            action: () => {
              // The parent's close cannot reach asks. Without this reset it would stay true while
              // Sheets is mounted, and the question would be up again when the sheet next opens.
              setAsks(false);
              close();
            },
          }}
        />
      </BottomModal>
      <BottomModal visible={open === 'Options'} onCloseModal={close} label="Options">
        <ProductMultipartSectionSelection
          selectionData={entries}
          onPress={close}
          onAddtoBundleItem={close}
          onBack={close}
        />
      </BottomModal>
      <BottomModal visible={open === 'Notice in a sheet'} onCloseModal={close} label="Notice">
        <ModalContent {...notice} bottomSheetMode />
      </BottomModal>
      {open === 'Notice' && (
        <View style={[StyleSheet.absoluteFill, { height: 500 }]}>
          <ModalContent {...notice} size={ModalSize.default} />
        </View>
      )}
    </>
  );
};
