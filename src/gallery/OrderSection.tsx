/*
 * Shows the parts of an order, from quantity selectors and a receipt to payment types, status
 * labels and ready times, each in several states side by side. The data is written out here, so
 * nothing is fetched. Only the quantities change on screen: Quantity holds the number that its
 * selector displays and updates, while the other samples are drawn from fixed props.
 */
import { CollectionType, PaymentType } from '@zor/common/domain/order/constants';
import { t } from '@zor/common/texts';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { OrderStatusLabel } from '@zor/common/ui/order/OrderStatusLabel';
import { OrderStatusTime } from '@zor/common/ui/order/OrderStatusTime';
import { PaymentTypeInfo } from '@zor/common/ui/order/PaymentTypeInfo';
import {
  ProductQuantitySelector,
  type ProductQuantitySelectorProps,
  ProductQuantitySelectorTheme,
} from '@zor/common/ui/order/ProductQuantitySelector';
import { ReceiptTable } from '@zor/common/ui/order/ReceiptTable';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { useState } from 'react';
import { View } from 'react-native';

import { Row, Sample } from './Sample';

const noop = () => {};
/**
 * Spread into each cart sample. The delete callback does nothing, so a sample stays in place after
 * its item is deleted.
 */
const inCart = { theme: ProductQuantitySelectorTheme.cart, deleteItem: noop };

/**
 * Takes the given quantity out of the props and uses it as the starting value only; a later change
 * of that prop has no effect. The state and its setter come after the spread, so they win over a
 * setQuantity handed in by the caller.
 */
const Quantity = ({ quantity: first, ...props }: ProductQuantitySelectorProps) => {
  const [quantity, setQuantity] = useState(first);
  return <ProductQuantitySelector {...props} quantity={quantity} setQuantity={setQuantity} />;
};

/**
 * A function, so that t looks up the texts while the section renders and not when the module
 * loads. Sydney is on daylight time at this date, eleven hours ahead of UTC, so 07:30Z is 6:30 pm
 * there on the same day.
 */
const orderTime = () => ({
  orderDate: '2027-03-05T07:30:00Z',
  timeZone: 'Australia/Sydney',
  tableNumber: '12',
  tableServiceCopy: t('OrderStatus:readyAtTableService'),
  pickupASAPcopy: t('OrderStatus:readyAt'),
  pickupScheduledCopy: t('OrderStatus:readyAtDays'),
});

/**
 * Index keys are enough for the selectors, since that list never changes its order. The receipt
 * has one row with a discount, one with a long name and a price above a thousand, and one without
 * a price. The payment types come from the enum itself, so a type added there shows up here
 * without an edit.
 */
export const OrderSection = () => (
  <>
    <Sample name="ProductQuantitySelector on a product: plain, at 1, off">
      <Row>
        {[{ quantity: 2 }, { quantity: 1 }, { quantity: 2, forceDisable: true }].map(
          (props, at) => (
            <View key={at}>
              <CardSticker>
                <Quantity {...props} />
              </CardSticker>
            </View>
          ),
        )}
      </Row>
    </Sample>
    <Sample name="in the cart: plain, to delete, invalid, loading, without a plus">
      <Row>
        <Quantity {...inCart} quantity={12} />
        <Quantity {...inCart} quantity={1} />
        <Quantity {...inCart} quantity={2} isError />
        <Quantity {...inCart} quantity={2} getOrderLoading />
        <Quantity {...inCart} quantity={1} hidePlusButton />
      </Row>
    </Sample>
    <Sample name="ReceiptTable: discounts, long name, no price">
      <ReceiptTable
        data={[
          {
            id: 1,
            name: 'Grilled chicken burrito',
            quantity: 2,
            price: 27.8,
            productDiscountsApplied: [{ receiptDisplayText: 'Reward -$5.00' }],
          },
          {
            id: 2,
            name: 'Family box with corn chips, guacamole and 4 drinks',
            quantity: 10,
            price: 1129.5,
          },
          { id: 3, name: 'Free churros', quantity: 1 },
        ]}
      />
    </Sample>
    <Sample name="PaymentTypeInfo: rewards do not show">
      <PaymentTypeInfo paymentTypes={Object.values(PaymentType).map((type) => ({ type }))} />
    </Sample>
    <Sample name="OrderStatusLabel: estimate, ready, empty">
      <Row>
        <OrderStatusLabel bgColor={CommonColors.starburst} title="In progress" />
        <OrderStatusLabel
          bgColor={CommonColors.green}
          title="Ready"
          titleColor={CommonColors.white}
        />
        <OrderStatusLabel bgColor={CommonColors.lightGrey} />
      </Row>
    </Sample>
    <Sample name="OrderStatusTime: as soon as possible, scheduled, at a table">
      <OrderStatusTime {...orderTime()} isOrderASAP orderCollectionType={CollectionType.PICK_UP} />
      <OrderStatusTime
        {...orderTime()}
        isOrderASAP={false}
        orderCollectionType={CollectionType.PICK_UP}
      />
      <OrderStatusTime
        {...orderTime()}
        isOrderASAP
        orderCollectionType={CollectionType.TABLE_SERVICE}
      />
    </Sample>
  </>
);
