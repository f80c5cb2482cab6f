export type LiveUpdates = {
  /**
   * Looks for an update and restarts the app with it, if `mayRestart` says so once it is there.
   * An update that may not restart the app is kept for the next call or the next start.
   */
  installUpdate: (mayRestart: () => Promise<boolean>) => Promise<void>;
  /** For the rest of the run no update restarts the app. */
  disallowRestart: () => void;
};
