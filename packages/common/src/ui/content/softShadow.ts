/** A shadow that is full at the edge and gone after `distance` points. */
export const softShadow = (distance: number, color: string, [right, down]: [number, number]) =>
  `${right}px ${down}px ${distance}px ${distance / 2}px ${color}`;

/** Without it a white box is hard to make out on a white ground. */
export const outlineShadow = (color: string) => `0 0 0 1px ${color}`;
