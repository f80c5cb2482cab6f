/** What a browser keeps for a page goes with it. */
export const clearOnFirstRun = async (_clear: () => Promise<void>) => {};
