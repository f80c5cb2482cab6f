import { getStatusCode } from '@zor/common/data/http/httpStatus';
import { showOrderError } from '@zor/common/domain/order/openOrder';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import type { BasketItem, OrderResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';

const hasInvalidChoice = ({ addModifiers, extraModifiers, parts }: BasketItem): boolean =>
  [addModifiers, extraModifiers].some((chosen) =>
    chosen?.some(({ isValid }) => isValid === false),
  ) || !!parts?.some(hasInvalidChoice);

/** Something is not sold: a line, or only a choice of it, which the kitchen would leave out. */
export const hasInvalidProducts = (order?: OrderResponse | null) =>
  !!order?.basket.storeInvalidProducts?.length ||
  !!order?.basket.basketItems.some(hasInvalidChoice);

/** The back end itself has failed: there is nothing to show but that. */
export const isServerFailure = (error?: ApiErrorResponse) =>
  String(getStatusCode(error?.statusCode)).startsWith('5');

/** What stands in the way of paying, in the server's words where it has some. */
export function orderAlerts(order?: OrderResponse | null, error?: ApiErrorResponse): string[] {
  const problem = t('CheckoutPayment:problemOrderLabel');
  if (order?.errors?.length) {
    return order.errors.map(({ errorDescription }) => errorDescription || problem);
  }
  const status = getStatusCode(error?.statusCode);
  // Without a status nobody has answered, and the order lacks the latest changes.
  const isUnanswered = !!error && !(status > 0);
  return showOrderError(status, hasInvalidProducts(order) || isUnanswered)
    ? [error?.message || error?.heading || problem]
    : [];
}
