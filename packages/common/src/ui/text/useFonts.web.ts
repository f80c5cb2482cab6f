/** Browsers draw texts before their fonts are there. */
export const useFonts = (_fonts: Record<string, number>) => [true, null] as const;
