/** Messages that the app's screens answer; all others the service shows itself. */
const ownFeeds = ['rewards', 'rating', 'updated_legal_terms'];

export const isOwnMessage = ({ extras }: { extras: Record<string, string | undefined> }) =>
  ownFeeds.includes(extras.feed_type ?? '');
