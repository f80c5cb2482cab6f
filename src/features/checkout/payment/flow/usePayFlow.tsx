import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { isOrderInStep, selectIsDelivery } from '@zor/common/data/order/selectors';
import { sendOrderAgain } from '@zor/common/data/order/sendOrderAgain';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { NativePaymentMethod } from '@zor/common/domain/types/payment';
import { RNBrainTreeModule } from '@zor/common/platform/payment';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { useEffect, useState } from 'react';

import { navigate } from '../../../../navigation/navigate';
import type { PayFlow, PayFlowCart, SavePaymentProps } from '../../payFlow';
import { PaymentDialogs } from '../PaymentDialogs';
import { useInitPayment } from '../start/useInitPayment';
import { FreshFoodWarningModal } from './FreshFoodWarningModal';
import { usePayWarnings } from './usePayWarnings';

interface Found {
  clientToken: string;
  method?: NativePaymentMethod;
}

/** Looks a member's saved payment method up, anew with each client token. */
function useLastPayment() {
  const clientToken = useAppSelector(({ checkout, login, order }) =>
    login.isAuthSuccess && !order.getOrderResponse?.errors?.length
      ? checkout.clientTokenResponse.clientToken
      : '',
  );
  const [found, setFound] = useState<Found>();

  useEffect(() => {
    if (!clientToken) return;
    let isCurrent = true;
    const report = (method?: NativePaymentMethod | null) => {
      if (isCurrent) setFound({ clientToken, method: method ?? undefined });
    };
    // A failure means that there is none.
    RNBrainTreeModule.checkLastPayment({ clientToken }).then(report, () => report());
    return () => {
      isCurrent = false;
    };
  }, [clientToken]);

  return {
    lastMethod: clientToken ? found?.method : undefined,
    isCheckingLastPayment: !!clientToken && found?.clientToken !== clientToken,
  };
}

/** Whether the provider keeps the payment method; each choice needs a client token of its own. */
function useSavePayment(): SavePaymentProps {
  const { dispatch, getState } = useAppStore();
  const isSavePayment = useAppSelector((state) => state.checkout.isSavePayment);
  return {
    isSavePayment,
    onSavePaymentMethod: () => {
      const orderId = getState().order.getOrderResponse?.orderId;
      if (orderId) {
        dispatch(CheckoutAction.getClientToken({ orderId, storePaymentMethod: !isSavePayment }));
      }
      dispatch(CheckoutAction.toggleSavePayment());
    },
  };
}

interface RewardWarningModalProps {
  isVisible: boolean;
  setShowRewardWarning: (isDue: boolean) => void;
  onConfirm: () => void;
}

export function RewardWarningModal({
  isVisible,
  setShowRewardWarning,
  onConfirm,
}: RewardWarningModalProps) {
  const goBack = () => setShowRewardWarning(false);
  const confirmWarningModal = () => {
    goBack();
    onConfirm();
  };
  return (
    <ModalWithButton
      isVisible={isVisible}
      testId="reward-warning-moodal"
      modalId="reward-warning-moodal"
      image={images.illustration_error_question}
      title={t('Loyalty:loyaltyWarningTitle')}
      messageBold={t('Loyalty:loyaltyWarningCopy')}
      primaryButton={{ name: t('Loyalty:loyaltyWarningConfirm'), action: confirmWarningModal }}
      secondaryButton={{ name: t('Loyalty:loyaltyWarningBack'), action: goBack }}
      onModalClose={goBack}
    />
  );
}

/** From a press on the pay button to the placed order. */
export function usePayFlow({ isDeliveryCheckout, showDeliveryCheckout }: PayFlowCart): PayFlow {
  const store = useAppStore();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const isDelivery = useAppSelector(selectIsDelivery);
  const paysHere = isDeliveryCheckout || !isDelivery;
  const isFree = useAppSelector(({ order }) => (order.getOrderResponse?.basket.total ?? 1) <= 0);
  const { lastMethod, isCheckingLastPayment } = useLastPayment();
  const savePayment = useSavePayment();
  const initPayment = useInitPayment(lastMethod);
  const warnings = usePayWarnings();

  const orderNow = (isExistingPayMethod: boolean) => {
    const state = store.getState();
    // The total of an order that lacks the latest changes must not be paid.
    if (!isOrderInStep(state)) sendOrderAgain(store);
    else if (!paysHere) showDeliveryCheckout();
    else if (warnings.warn()) return;
    else if (isSignedIn || isDeliveryCheckout) void initPayment(isExistingPayMethod);
    else navigate('GuestDetail');
  };
  return {
    orderNow,
    previousPayMethod: savePayment.isSavePayment && paysHere && !isFree ? lastMethod : undefined,
    savePayment,
    isCheckingLastPayment,
    dialogs: (
      <>
        <FreshFoodWarningModal {...warnings.freshFood} />
        <RewardWarningModal {...warnings.reward} />
        <PaymentDialogs />
      </>
    ),
  };
}
