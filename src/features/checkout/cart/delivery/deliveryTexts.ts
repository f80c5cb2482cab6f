/*
 * Turns the drop-off choices of a delivery into lines of text for the driver, leaving out what was
 * not chosen.
 */
import { DropOffOption } from '@zor/common/domain/order/constants';
import type { DeliveryDetails } from '@zor/common/domain/types/delivery';
import { t, type TextKey } from '@zor/common/texts';

const optionTexts: Record<DropOffOption, TextKey> = {
  MEET_AT_DOOR: 'OrderManagement:MeetAtDoor',
  LEAVE_AT_DOOR: 'OrderManagement:LeaveAtDoor',
};

/** What the driver is told, one line for each thing. */
export const deliveryInstructions = (delivery?: DeliveryDetails | null) => {
  const { dropoffOption: option, dropoffPinCodeRequired, dropoffNotes } = delivery ?? {};
  // A PIN needs someone at the door, so the flag is ignored for LEAVE_AT_DOOR. With that option
  // and no notes, the result is a single line.
  const needsPin = option === DropOffOption.MEET_AT_DOOR && dropoffPinCodeRequired;
  return [
    option && t(optionTexts[option]),
    needsPin && t('OrderManagement:dropoffPinCodeRequired'),
    dropoffNotes,
  ]
    .filter(Boolean)
    .join('\n');
};
