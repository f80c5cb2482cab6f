import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { StoreTagLabel } from '@zor/common/domain/restaurant/constants';
import { checkIfStoreHasTag } from '@zor/common/domain/restaurant/restaurants';

import { OrderSetting, type OrderSettingProps } from './OrderSetting';

export function OrderSettingContainer({ style }: Pick<OrderSettingProps, 'style'>) {
  const dispatch = useAppDispatch();
  const { orderCollectionType, includeCutlery } = useAppSelector((state) => state.order);
  const tags = useAppSelector((state) => state.store.selectedStore?.tags);
  const enableCutlery = useAppSelector(
    (state) => !!state.dashboard.mobileAppConfig?.enableRequestCutlery,
  );
  return (
    <OrderSetting
      style={style}
      orderType={orderCollectionType}
      driveThruOptionAvailable={checkIfStoreHasTag(StoreTagLabel.DRIVE_THRU, tags)}
      onChangePickupType={(type) => {
        dispatch(orderActions.setupOrderCollectionType({ orderCollectionType: type }));
        dispatch(orderActions.setShouldUpdateOrder(true));
      }}
      enableCutlery={enableCutlery}
      includeCutlery={includeCutlery}
      onCutleryChange={(include) => dispatch(orderActions.setIncludeCutlery(include))}
    />
  );
}
