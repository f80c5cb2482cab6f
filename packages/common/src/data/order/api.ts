import { getMenuChannelId, OrderType } from '../../domain/order/constants';
import type { DeliveryAddressRecord } from '../../domain/types/delivery';
import type {
  CheckoutResponse,
  OrderPayload,
  OrderResponse,
  OrderStatusResponse,
} from '../../domain/types/order';
import { RuntimeConfig } from '../../platform/config';
import type { VersionAndPlatformData } from '../../platform/config/versionAndPlatform';
import { customerRequest } from '../http/customerRequest';
import { httpClient, pathSegment } from '../http/httpClient';
import { listAnswer } from '../http/listAnswer';
import { memberRequest } from '../http/memberRequest';
import { recordAnswer } from '../http/recordAnswer';
import type { OrderRating, OrdersForAccount } from './slice';

/** The cart is about to be replaced by the answer, and its total to be paid. */
const pricedOrder = (answer: OrderResponse) => {
  const { orderId, basket } = recordAnswer(answer);
  const { basketItems, storeInvalidProducts = [], total } = recordAnswer(basket);
  const hasLines = basketItems.length + storeInvalidProducts.length > 0;
  if (!orderId || !hasLines || !Number.isFinite(total)) throw new Error('The order has no price.');
  return answer;
};

const sendOrder = async (method: 'POST' | 'PATCH', url: string, order: OrderPayload) => {
  const data = {
    ...order,
    channelId: getMenuChannelId(order.collectionType),
    type: OrderType.STANDARD,
  };
  return pricedOrder(await customerRequest<OrderResponse>({ method, url, data }));
};

export const createOrder = (order: OrderPayload & VersionAndPlatformData) =>
  sendOrder('POST', 'orders', order);

export const updateOrderById = ({
  orderId,
  orderPayload,
  ...versionAndPlatform
}: { orderId: string; orderPayload: OrderPayload } & VersionAndPlatformData) =>
  sendOrder('PATCH', `orders/${pathSegment(orderId)}`, { ...orderPayload, ...versionAndPlatform });

export const getOrderStatus = async ({ orderId }: { orderId: string }) => {
  const url = `orders/${pathSegment(orderId)}/status`;
  return recordAnswer((await httpClient<OrderStatusResponse>({ method: 'GET', url })).data);
};

/** One page of the member's placed orders, newest first. */
export const getAuthenticatedOrders = async ({ offset = 0 }: { offset?: number }) => {
  const url = `orders?offset=${offset}&limit=${RuntimeConfig.orderListLimit}`;
  return listAnswer(await memberRequest<CheckoutResponse[]>('GET', url));
};

export const getOrderById = async (orderId: string) => {
  const url = `orders/${pathSegment(orderId)}`;
  return recordAnswer(await customerRequest<CheckoutResponse>({ method: 'GET', url }));
};

export const addToAccount = (orders: OrdersForAccount) =>
  memberRequest<{ assignedOrders: string[]; loyaltyAwardedOrders: string[] }>(
    'POST',
    'orders/addtoaccount',
    orders,
  );

export const rateOrder = ({ orderId, ...rating }: OrderRating) =>
  memberRequest('POST', `orders/${pathSegment(orderId)}/rating`, rating);

export const getRecentAddresses = async () => {
  const url = 'deliveries/addresses';
  return listAnswer((await customerRequest<DeliveryAddressRecord[]>({ method: 'GET', url })) || []);
};
