/** Phones show the provider's form on a web page. */
export const useDropInAhead = () => {};
