/** Data of an opened link: the link's own keys and the service's, which begin with "$" or "+". */
export type LinkData = Record<string, unknown>;

/** Its data has arrived, or the service could not read it. */
export type LinkReport = { error: string | null; params?: LinkData };

export type LinkListener = {
  /** A link is being opened. */
  onOpenStart: (report: { uri: string }) => void;
  onOpenComplete: (report: LinkReport) => void;
};

export type SharedContent = {
  canonicalIdentifier: string;
  title: string;
  contentDescription: string;
  customMetadata: Record<string, string>;
};

export type Attribution = {
  /** Also reports the link that started the app. */
  subscribe: (listener: LinkListener) => () => void;
  /** Opens a link inside the app, as if it had come from outside. */
  openURL: (url: string) => void;
  createShortLink: (content: SharedContent, feature: string) => Promise<string>;
  /** An event of the service's own list, such as a purchase. */
  logBranchEvent: (
    canonicalIdentifier: string,
    eventName: string,
    customData?: Record<string, string>,
  ) => Promise<void>;
};
