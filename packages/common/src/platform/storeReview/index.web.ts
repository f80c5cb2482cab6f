/** A web page has no store to be rated in. */
export const requestStoreReview = async () => {};
