import type { DeliveryAddressRecord } from '@zor/common/domain/types/delivery';

import type { OrderSetupWizardState } from './wizardState';

/** What the set-up wizard remembers between two openings while the app runs. */
export class OrderSetupGlobalState {
  private static instance?: OrderSetupGlobalState;
  static getInstance = () => (this.instance ??= new OrderSetupGlobalState());

  /** As last submitted. */
  modalState?: OrderSetupWizardState;
  /** The cart asks for another delivery address: the next opening starts there. */
  editAddress = false;
  recentAddresses?: DeliveryAddressRecord[];
  private member?: string;

  resetOrderSetupStates() {
    this.recentAddresses = undefined;
    this.editAddress = false;
  }

  /** Nobody is shown the addresses of the member who used the app before. */
  keepOnlyFor(member?: string) {
    if (this.member && this.member !== member) {
      this.recentAddresses = undefined;
      this.modalState = undefined;
    }
    this.member = member;
  }
}
