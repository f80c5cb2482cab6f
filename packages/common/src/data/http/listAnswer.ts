/** A proxy or a broken server may answer a list request with anything; that counts as a failure. */
export const listAnswer = <Entry>(body: Entry[]): Entry[] => {
  if (!Array.isArray(body)) throw new Error('The answer is not a list.');
  return body;
};
