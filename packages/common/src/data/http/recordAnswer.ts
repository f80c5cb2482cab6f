/** The counterpart of `listAnswer` for requests that answer with one record. */
export const recordAnswer = <Answer extends object>(body: Answer): Answer => {
  if (!body || typeof body !== 'object') throw new Error('The answer is not a record.');
  return body;
};
