/**
 * Types the three browser library calls that the web vendor makes; each answers through a callback
 * that takes the error first, which the vendor turns into a promise.
 */
declare module 'branch-sdk' {
  type Callback<Answer> = (error: unknown, answer: Answer) => void;

  /** The library as far as we use it. */
  const branch: {
    init: (key: string, options: { no_journeys: boolean }, callback: Callback<unknown>) => void;
    link: (
      options: { feature: string; data: Record<string, string> },
      callback: Callback<string>,
    ) => void;
    logEvent: (
      name: string,
      customData: Record<string, string>,
      contentItems: Record<string, string>[],
      callback: Callback<unknown>,
    ) => void;
  };
  export default branch;
}
