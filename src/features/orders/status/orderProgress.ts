/*
 * Folds each answer about an order into the state that tells the screen what to show and when to
 * ask again. followStatus is a pure reducer: it copies the previous state, stores the answer with
 * its colour, and lets changesFor override the result. A field that changesFor leaves out keeps
 * its earlier value, so the outcome depends on the order of the answers.
 */
import {
  OrderFinalisationStatusType,
  OrderFulfilmentStatusType,
  OrderProgressEnum,
} from '@zor/common/domain/order/constants';
import type { OrderStatusResponse } from '@zor/common/domain/types/order';
import { Colors } from '@zor/common/ui/theme/palette';

/** What the status screen knows and shows of the order that it follows. */
interface OrderProgress {
  /** The latest. */
  status: OrderStatusResponse | null;
  /** Milliseconds until the next question; null when nothing more is to come. */
  pollDelay: number | null;
  bgColor: string;
  canShowOrderNumber: boolean;
  isFailed: boolean;
}

const POLL_MS = 5000;
const SLOW_POLL_MS = 30_000;

export const unknownProgress: OrderProgress = {
  status: null,
  pollDelay: POLL_MS,
  bgColor: Colors.yellow,
  canShowOrderNumber: false,
  isFailed: false,
};

const codeOf = (status: OrderStatusResponse) => status.orderProgressStatus.orderProgressCode;

/**
 * A delivery object rules out waiting even when it is empty, since only its presence is tested.
 */
const waitsForKitchen = ({ delivery, orderFulfilmentStatus }: OrderStatusResponse) =>
  !delivery &&
  (orderFulfilmentStatus === OrderFulfilmentStatusType.RECEIVED ||
    orderFulfilmentStatus === OrderFulfilmentStatusType.RECEIVED_AT_SITE);

const failure: Partial<OrderProgress> = {
  pollDelay: null,
  canShowOrderNumber: true,
  isFailed: true,
  bgColor: Colors.red,
};

const changesFor = (status: OrderStatusResponse): Partial<OrderProgress> => {
  // Checked before the progress code, so an order whose code is still RECEIVED stops polling once
  // its finalisation has failed.
  if (status.orderFinalisationStatus === OrderFinalisationStatusType.FAILED) return failure;
  switch (codeOf(status)) {
    case OrderProgressEnum.READY:
    case OrderProgressEnum.COMPLETED:
    case OrderProgressEnum.AWAITING_PICKUP:
      return { pollDelay: null, canShowOrderNumber: true };
    case OrderProgressEnum.FAILED:
      return failure;
    // Sets no bgColor, unlike failure, so the colour sent with the answer stays.
    case OrderProgressEnum.ABANDONED:
      return { pollDelay: null, canShowOrderNumber: true, isFailed: true };
    case OrderProgressEnum.CREATED:
      return { pollDelay: POLL_MS, canShowOrderNumber: true };
    // An order that no longer waits gets no new delay: it stays at 30 000 after a slow wait and at
    // 5000 straight after CREATED.
    case OrderProgressEnum.INPROGRESS:
      return waitsForKitchen(status)
        ? { pollDelay: SLOW_POLL_MS, canShowOrderNumber: true }
        : { canShowOrderNumber: false };
    case OrderProgressEnum.RECEIVED:
    case OrderProgressEnum.RECEIVEDATSITE:
      return { canShowOrderNumber: true };
    default:
      return {};
  }
};

export const followStatus = (
  before: OrderProgress,
  status: OrderStatusResponse,
): OrderProgress => ({
  ...before,
  status,
  bgColor: status.orderProgressStatus.orderProgressDisplayColour,
  ...changesFor(status),
});
