/** Addresses come from messages and remote settings: these schemes could run or read something. */
const REFUSED = /^(javascript|vbscript|data|file|blob|content|intent|android-app):/i;

// Browsers ignore blanks and control characters in a scheme.
const packed = (address: string) => address.replace(/[\u0000-\u0020]/g, '');

export const isRefused = (address: string) => REFUSED.test(packed(address));

/** Only pages of the web; calls, mails and messages go to the system wherever their scheme stands. */
export const isInAppBrowseable = (address: unknown): address is string =>
  typeof address === 'string' &&
  /^https?:/i.test(packed(address)) &&
  !/tel:|mailto:|sms:/.test(address);
