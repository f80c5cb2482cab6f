/** A web page has no icon to put a badge on. */
export const requestAppIconBadgePermission = () => {};
export const setAppIconBadgeCount = async (_count: number) => true;
export const getAppIconBadgeCount = async () => 0;
