/*
 * Renders one fixed moment for a scheduled pickup, an immediate pickup and table service, and
 * checks the copy and the pieces of text in each.
 */
import { render, screen, within } from '@testing-library/react-native';

import { CollectionType } from '../../domain/order/constants';
import { OrderStatusTime } from './OrderStatusTime';

const texts = {
  tableServiceCopy: 'Brought to',
  pickupASAPcopy: 'Ready at',
  pickupScheduledCopy: 'Ready on',
};

// 07:30 UTC on 5 March is 18:30 in Sydney, which is at UTC+11 then. Hour and minutes are separate
// texts, so each is looked up by itself.
it.each([
  [false, CollectionType.PICK_UP, 'Ready on', ['05 Mar AT 6', '30pm']],
  [true, CollectionType.PICK_UP, 'Ready at', ['6', '30pm']],
  [true, CollectionType.TABLE_SERVICE, 'Brought to', ['TABLE 12']],
])(
  'tells in the restaurant time: as soon as possible %s, %s',
  (isOrderASAP, orderCollectionType, copy, shown) => {
    render(
      <OrderStatusTime
        {...texts}
        isOrderASAP={isOrderASAP}
        orderCollectionType={orderCollectionType}
        orderDate="2027-03-05T07:30:00Z"
        timeZone="Australia/Sydney"
        tableNumber="12"
      />,
    );
    for (const text of [copy, ...shown]) expect(within(screen.root).getByText(text)).toBeTruthy();
  },
);
