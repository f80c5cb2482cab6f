/** The counterpart of `listAnswer` for requests that answer with one record, which is never empty. */
export const recordAnswer = <Answer extends object>(body: Answer | undefined): Answer => {
  if (!body || typeof body !== 'object' || Array.isArray(body) || !Object.keys(body).length) {
    throw new Error('The answer is not a record.');
  }
  return body;
};
