import * as StoreReview from 'expo-store-review';

/** Asks for a rating in the app store; the system decides whether it shows the question. */
export const requestStoreReview = async () => {
  try {
    if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
  } catch (error) {
    console.warn('The store review could not be requested', error);
  }
};
