/*
 * Makes short links and logs events through the browser library, turning its callbacks into
 * promises. The operations are handed out only after the library has answered its start, and a
 * start that fails without an answer rejects.
 */
import branch from 'branch-sdk';

import type { Vendor } from '../recorder';
import type { Attribution } from './types';

/** A short link that could not be made comes with a long one in its place. */
const answerOf = <Answer>(ask: (callback: (error: unknown, answer: Answer) => void) => void) =>
  new Promise<Answer>((resolve, reject) =>
    ask((error, answer) => (error && !answer ? reject(error) : resolve(answer))),
  );

const operations: Vendor<Attribution> = {
  // The custom metadata is spread last, so a key of its own such as "$og_title" replaces the one
  // derived from the content.
  createShortLink: ({ canonicalIdentifier, title, contentDescription, customMetadata }, feature) =>
    answerOf((callback) =>
      branch.link(
        {
          feature,
          data: {
            $canonical_identifier: canonicalIdentifier,
            $og_title: title,
            $og_description: contentDescription,
            ...customMetadata,
          },
        },
        callback,
      ),
    ),
  logBranchEvent: async (canonicalIdentifier, eventName, customData = {}) => {
    // The custom data goes out twice: as the event's own data and as part of its one content item.
    const subject = { $canonical_identifier: canonicalIdentifier, ...customData };
    await answerOf((callback) => branch.logEvent(eventName, customData, [subject], callback));
  },
};

export const startBranch = async (key: string) => {
  await answerOf((callback) => branch.init(key, { no_journeys: true }, callback));
  return operations;
};
