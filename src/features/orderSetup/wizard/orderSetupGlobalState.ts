import { atSessionEnd } from '@zor/common/data/auth/sessionEnd';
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

  constructor() {
    // Nobody is shown, or orders to, the addresses of whoever used the app before.
    atSessionEnd(() => {
      this.resetOrderSetupStates();
      this.modalState = undefined;
    });
  }

  resetOrderSetupStates() {
    this.recentAddresses = undefined;
    this.editAddress = false;
  }
}
