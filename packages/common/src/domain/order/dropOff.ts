/*
 * Builds the title of a drop-off option and, with it, the text for the driver.
 */
import { t } from '../../texts';
import { joinFilled } from '../format/address';
import type { DeliveryDetails } from '../types/delivery';
import { DropOffOption } from './constants';

export const dropOffTitle = (option: DropOffOption) =>
  option === DropOffOption.MEET_AT_DOOR
    ? t('OrderManagement:MeetAtDoor')
    : t('OrderManagement:LeaveAtDoor');

/** What the driver is told, one line for each thing. */
export const driverInstructions = (
  { dropoffOption: option, dropoffPinCodeRequired, dropoffNotes }: DeliveryDetails,
  pinText = t('OrderManagement:dropoffPinCodeRequired'),
) => {
  // A pin is asked for only when the order is handed over in person.
  const needsPin = option === DropOffOption.MEET_AT_DOOR && dropoffPinCodeRequired;
  // Without this check a missing option would get the leave-at-door title.
  const title = option && dropOffTitle(option);
  return joinFilled([title, needsPin ? pinText : undefined, dropoffNotes], '\n');
};
