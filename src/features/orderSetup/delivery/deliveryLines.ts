/*
 * Turns the wizard state into text for showing a delivery: one line for the address, and several
 * for the hand-over at the door. Both functions leave out the parts that are missing, so no empty
 * lines or separators appear.
 */
import { DropOffOption } from '@zor/common/domain/order/constants';
import { t } from '@zor/common/texts';

import type { OrderSetupWizardState } from '../wizard/wizardState';

/** "Harbour House, Level 2/12 Station St": what the address has already is not said twice. */
export const deliveryAddressLine = ({
  Business,
  Apartment,
  DropoffAddress,
}: OrderSetupWizardState) => {
  const address = DropoffAddress?.fullAddress ?? '';
  const missing = (text?: string) => (text && !address.includes(text) ? text : undefined);
  const street = [missing(Apartment), address].filter(Boolean).join('/');
  return [missing(Business), street].filter(Boolean).join(', ');
};

/**
 * The PIN line needs both the flag and MEET_AT_DOOR, so a flag left over from another choice is
 * not shown. With a title and instructions but no PIN the result has two lines, and with nothing
 * filled in it is an empty string.
 */
export const dropOffLines = (state: OrderSetupWizardState) => {
  const isPinAsked =
    state.DropOffOption === DropOffOption.MEET_AT_DOOR && state.DropoffPinCodeRequired;
  return [
    state.DropOffOptionTitle,
    isPinAsked && t('OrderManagement:dropoffPinCodeRequired').toLowerCase(),
    state.Instructions,
  ]
    .filter(Boolean)
    .join('\n');
};
