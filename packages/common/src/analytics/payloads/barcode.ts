type NearestStore = { name: string; distance?: number | null };

export const barcodePayload = (source?: string, nearestStore?: NearestStore) => ({
  ...(source && { source }),
  ...(nearestStore && {
    nearest_store: nearestStore.name,
    distance_to_nearest_store: String(nearestStore.distance ?? ''),
  }),
});
