const SMALLEST_TARGET = 44;

/** Makes something smaller than a fingertip easy to hit without moving what stands around it. */
export const touchReach = (width: number, height = width) => {
  const across = Math.max(0, (SMALLEST_TARGET - width) / 2);
  const down = Math.max(0, (SMALLEST_TARGET - height) / 2);
  return {
    paddingHorizontal: across,
    marginHorizontal: -across,
    paddingVertical: down,
    marginVertical: -down,
  };
};
