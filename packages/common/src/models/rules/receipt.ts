/**
 * Maps items to receipt lines with a unit price; null or absent items give an empty list.
 */
interface ReceiptItem {
  id: number | string;
  name?: string;
  quantity: number;
  price: number;
}

export const convertItemsForReceipt = (items?: ReceiptItem[] | null) =>
  (items ?? []).map(({ id, name, quantity, price }) => ({
    id,
    name,
    quantity,
    price,
    unitPrice: price / quantity,
  }));
