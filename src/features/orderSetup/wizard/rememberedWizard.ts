import type { RootState } from '@zor/common/data/store/rootReducer';
import { CollectionType, getMenuChannelId } from '@zor/common/domain/order/constants';

import type { OrderSetupGlobalState } from './orderSetupGlobalState';
import { reopen, typeChoice, type Wizard } from './wizardEngine';

/**
 * Where the wizard opens. What it remembers counts unless another restaurant was picked since, or the
 * order was set up in another way: by a link or a table's code.
 */
export const rememberedWizard = (
  { modalState, editAddress }: Pick<OrderSetupGlobalState, 'modalState' | 'editAddress'>,
  { order, store }: Pick<RootState, 'order' | 'store'>,
): Wizard => {
  const { selectedStore: picked } = store;
  const isConfirmed = order.userConfirmedOrderSetup;
  const isOtherRestaurant = picked ? modalState?.ChosenStore?.id !== picked.id : isConfirmed;
  const isOtherMenu =
    isConfirmed &&
    getMenuChannelId(modalState?.OrderCollectionType) !==
      getMenuChannelId(order.orderCollectionType);
  if (modalState && !isOtherRestaurant && !isOtherMenu) return reopen(modalState, editAddress);
  if (!picked) return typeChoice;
  const state = { ChosenStore: picked };
  // Only the table's number is missing.
  if (order.tableNumber === '') {
    return reopen({ ...state, OrderCollectionType: CollectionType.PICK_UP }, false);
  }
  return { ...typeChoice, state };
};
