/** Only browsers name the page: in its tab and in the history. */
export const usePageTitle: (title?: string) => void = () => {};
