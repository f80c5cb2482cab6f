/**
 * For `JSON.parse`: the back end and older copies on the device write null for "absent", the app
 * knows only absent. In a list a missing entry leaves no hole.
 */
export const absentNull = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter((entry) => entry !== undefined) : (value ?? undefined);
