/*
 * Asks the customer what to do about an address far from the device: change it or continue with
 * it. It decides nothing itself; the caller shows it, supplies the distance and takes it away
 * again after either answer.
 */
import { t } from '@zor/common/texts';
import { ModalContent } from '@zor/common/ui/modal/ModalContent';

export interface ToFarAwayViewProps {
  /** Kilometres. */
  userDistanceFromSelectedLocation: number;
  onChangeAddress: () => void;
  onConfirm: () => void;
}

/**
 * The distance is rounded to whole kilometres before it enters the text: 12.3 becomes 12.
 */
export const ToFarAwayView = ({
  userDistanceFromSelectedLocation,
  onChangeAddress,
  onConfirm,
}: ToFarAwayViewProps) => (
  <ModalContent
    title={t('OrderManagement:farAwayTitle')}
    description={t('OrderManagement:farAwayDescription', {
      userDistanceFromSelectedLocation: userDistanceFromSelectedLocation.toFixed(0),
    })}
    actionButtonTitle={t('OrderManagement:changeAddress')}
    onActionTap={onChangeAddress}
    secondButtonTitle={t('OrderManagement:continue')}
    onSecondActionTap={onConfirm}
  />
);
