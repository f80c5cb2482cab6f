/*
 * Plays out the life of an order as a script of timed steps. The outcome and the kind of
 * collection choose the script, and the kitchen seconds since placement choose the step. Nothing
 * is stored between calls, so the same clock time gives the same progress. progressStatus then
 * adds the name and colour that the app displays.
 */
import type { Placement, Progress } from '../world';

type Step = [fromSecond: number, code: string, finalisation: string, fulfilment: string];

/**
 * Steps must be in rising order of seconds and begin at 0, because progressOf takes the last one
 * that has been reached.
 */
const START: Step[] = [
  [0, 'CREATED', 'CREATED', 'Received'],
  [10, 'RECEIVED', 'RECEIVED', 'Validated'],
];
const PICKUP: Step[] = [
  ...START,
  [20, 'INPROGRESS', 'INPROGRESS', 'Received at Site'],
  [60, 'INPROGRESS', 'INPROGRESS', 'Sent to kitchen'],
  [120, 'READY', 'COMPLETED', 'Finalised'],
  [240, 'COMPLETED', 'COMPLETED', 'Finalised'],
];
const DELIVERY: Step[] = [
  ...START,
  [20, 'RECEIVEDATSITE', 'RECEIVED', 'Received at Site'],
  [60, 'INPROGRESS', 'INPROGRESS', 'Sent to site'],
  [240, 'COMPLETED', 'DELIVERED', 'Finalised'],
];
/**
 * Both bad endings come at second 20, the moment from which an order is settled.
 */
const FAILED: Step[] = [...START, [20, 'FAILED', 'FAILED', 'Order Failed']];
const ABANDONED: Step[] = [...START, [20, 'ABANDONED', 'ABANDONED', 'Cancelled']];

/** From here on an order has passed RECEIVED: its points are booked. */
export const SETTLED_FROM = 20;
/**
 * These two repeat the seconds of the last steps in DELIVERY and have to change together with
 * them.
 */
export const TRACKED_FROM = 60;
export const DELIVERED_AT = 240;

export function progressOf(
  placement: Placement,
  isDelivery: boolean,
  kitchenTime: number,
): Progress {
  const elapsed = kitchenTime - placement.kitchenTime;
  const script =
    placement.outcome === 'failed'
      ? FAILED
      : placement.outcome === 'abandoned'
        ? ABANDONED
        : isDelivery
          ? DELIVERY
          : PICKUP;
  // After 75 seconds the step from 60 applies. If the clock stands before the placement, no step
  // matches and the first one is used.
  const [, code, finalisation, fulfilment] =
    script.findLast(([fromSecond]) => elapsed >= fromSecond) ?? script[0];
  // Held values are spread last, so they replace those of the script.
  return {
    orderProgressCode: code,
    orderFinalisationStatus: finalisation,
    orderFulfilmentStatus: fulfilment,
    ...placement.held,
  };
}

/**
 * No script above yields AWAITING_PICKUP, but a held progress can carry it.
 */
const LABELS: Record<string, [name: string, colour: string]> = {
  CREATED: ['Order placed', '#ffd204'],
  RECEIVED: ['Order received', '#ffd204'],
  RECEIVEDATSITE: ['At the restaurant', '#ffd204'],
  INPROGRESS: ['Being prepared', '#ffd204'],
  AWAITING_PICKUP: ['Waiting for the driver', '#ffd204'],
  READY: ['Ready', '#ffd204'],
  COMPLETED: ['Completed', '#e0e0e0'],
  FAILED: ['Failed', '#fbe8e7'],
  ABANDONED: ['Cancelled', '#d9534f'],
};

export function progressStatus({ orderProgressCode }: Progress, isDelivery: boolean) {
  const [name, colour] = LABELS[orderProgressCode] ?? [orderProgressCode, '#ffd204'];
  // The same code means cooking for a pickup but driving for a delivery, so only the name differs.
  const onItsWay = isDelivery && orderProgressCode === 'INPROGRESS';
  return {
    orderProgressCode,
    orderProgressDisplayName: onItsWay ? 'On its way' : name,
    orderProgressDisplayColour: colour,
  };
}
