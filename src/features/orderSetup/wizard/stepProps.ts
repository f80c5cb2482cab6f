import type { CollectionType } from '@zor/common/domain/order/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import type { StepKey } from './wizardEngine';
import type { OrderSetupWizardState } from './wizardState';

/** What every step of the set-up wizard is given. */
export interface StepProps {
  state: OrderSetupWizardState;
  /** Goes on, and keeps the given fields. */
  onNext: (fields: OrderSetupWizardState) => void;
  /** Keeps the given fields, also for a customer who then goes back. */
  onChange: (fields: OrderSetupWizardState) => void;
  onBack: () => void;
  onBackToScreen: (key: StepKey) => void;
  /** Starts the steps of the other order type; only the given state is taken along. */
  onChangeCollectionType: (
    type: CollectionType,
    state?: OrderSetupWizardState,
    chosenStore?: StoreRecord,
  ) => void;
  onSubmit: (state: OrderSetupWizardState) => void;
}
