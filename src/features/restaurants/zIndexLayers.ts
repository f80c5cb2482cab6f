/** A screen's bottom order or confirm button stands above scrolling content and maps. */
export const ZIndexLayers = { orderSetupConfirmButton: 100 } as const;
