export const text = { type: 'string' } as const;
export const filledText = { type: 'string', minLength: 1 } as const;
export const flag = { type: 'boolean' } as const;
export const number = { type: 'number' } as const;
/** Sent as a number, a code has lost its leading zeros. */
export const code = { type: ['integer', 'string'] } as const;

/** Describes a body; fields that are not named here pass unchecked. */
export const fields = (
  required: Record<string, object>,
  optional: Record<string, object> = {},
) => ({
  type: 'object',
  required: Object.keys(required),
  properties: { ...required, ...optional },
});

export const body = (...parts: Parameters<typeof fields>) => ({
  schema: { body: fields(...parts) },
});
