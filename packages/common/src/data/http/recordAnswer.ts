/**
 * The counterpart of `listAnswer` for requests that answer with one record, which is never empty and
 * holds the given fields.
 */
export const recordAnswer = <Answer extends object>(
  body: Answer | undefined,
  ...fields: (keyof Answer)[]
): Answer => {
  if (!body || typeof body !== 'object' || Array.isArray(body) || !Object.keys(body).length) {
    throw new Error('The answer is not a record.');
  }
  if (!fields.every((field) => field in body)) throw new Error('The answer is another record.');
  return body;
};
