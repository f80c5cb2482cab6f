/** The items whose key was not met before. */
export const firstOfEach = <T>(items: readonly T[], keyOf: (item: T) => unknown) => {
  const seen = new Set<unknown>();
  return items.filter((item) => !seen.has(keyOf(item)) && seen.add(keyOf(item)));
};
