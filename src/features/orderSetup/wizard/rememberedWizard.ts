import type { RootState } from '@zor/common/data/store/rootReducer';
import { getMenuChannelId } from '@zor/common/domain/order/constants';

import type { OrderSetupGlobalState } from './orderSetupGlobalState';
import { reopen, typeChoice, type Wizard } from './wizardEngine';

/**
 * Where the wizard opens. What it remembers counts unless the order was set up in another way since,
 * by a link or a table's code: then it would show another restaurant than the order has.
 */
export const rememberedWizard = (
  { modalState, editAddress }: Pick<OrderSetupGlobalState, 'modalState' | 'editAddress'>,
  { order, store }: Pick<RootState, 'order' | 'store'>,
): Wizard => {
  if (!modalState) return typeChoice;
  const { ChosenStore, OrderCollectionType } = modalState;
  const isOfThisOrder =
    ChosenStore?.id === store.selectedStore?.id &&
    getMenuChannelId(OrderCollectionType) === getMenuChannelId(order.orderCollectionType);
  if (order.userConfirmedOrderSetup && !isOfThisOrder) return typeChoice;
  return reopen(modalState, editAddress);
};
