import { createContext, use } from 'react';

/** Around each page: whether it is in front. The app's own dialogs stand outside of all pages. */
export const IsPageInFront = createContext(true);

/** A dialog belongs to the page that opened it, and shows only there. */
export const useIsShownOnPage = (isVisible: boolean) => use(IsPageInFront) && isVisible;
