interface Linked {
  screen?: 'Menu' | 'RestaurantDetails';
  storeId?: string;
}

/** What a browser's page was loaded for, by a table's code or a link: `index.html` has read its address. */
export const { screen: linkedScreen, storeId: linkedStoreId }: Linked =
  (globalThis as { linked?: Linked }).linked ?? {};
