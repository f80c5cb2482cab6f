import { atSessionEnd } from '@zor/common/data/auth/sessionEnd';
import { useAppStore } from '@zor/common/data/store/hooks';
import { CollectionType } from '@zor/common/domain/order/constants';
import { useCallback, useEffect, useState } from 'react';

import { useSystemBack } from '../../../navigation/useSystemBack';
import { OrderSetupGlobalState } from './orderSetupGlobalState';
import { rememberedWizard } from './rememberedWizard';
import type { StepProps } from './stepProps';
import {
  currentStep,
  goBackTo,
  goBackward,
  goForward,
  keepFields,
  startFlow,
} from './wizardEngine';
import type { OrderSetupWizardState } from './wizardState';

export interface OrderSetupWizardProps {
  onSubmitDelivery: (state: OrderSetupWizardState) => void;
  onSubmitPickup: (state: OrderSetupWizardState) => void;
  onCloseModal: () => void;
}

/** Moves the customer through the steps and remembers what was submitted. */
export function useSetupWizard({
  onSubmitDelivery,
  onSubmitPickup,
  onCloseModal,
}: OrderSetupWizardProps) {
  const store = useAppStore();
  const open = useCallback(
    () => rememberedWizard(OrderSetupGlobalState.getInstance(), store.getState()),
    [store],
  );
  const [wizard, setWizard] = useState(open);
  useEffect(() => atSessionEnd(() => setWizard(open)), [open]);
  useEffect(() => {
    OrderSetupGlobalState.getInstance().editAddress = false;
  }, []);

  const isChoosingType = wizard.index < 0;
  const onBack = () => {
    if (isChoosingType) onCloseModal();
    else setWizard(goBackward);
  };
  useSystemBack(!isChoosingType, onBack);

  const onChange = useCallback(
    (fields: OrderSetupWizardState) => setWizard((current) => keepFields(current, fields)),
    [],
  );

  const props: StepProps = {
    state: wizard.state,
    onNext: (fields) => setWizard((current) => goForward(current, fields)),
    onChange,
    onBack,
    onBackToScreen: (key) => setWizard((current) => goBackTo(current, key)),
    onChangeCollectionType: (...flow) => setWizard(startFlow(...flow)),
    onSubmit: (state) => {
      OrderSetupGlobalState.getInstance().modalState = state;
      if (state.OrderCollectionType === CollectionType.DELIVERY) onSubmitDelivery(state);
      else onSubmitPickup(state);
    },
  };
  return { step: currentStep(wizard), props };
}
