export interface SharedText {
  title?: string;
  message: string;
}

/** What became of it. A copied text needs a word to the customer. */
export type ShareOutcome = 'shared' | 'copied';
