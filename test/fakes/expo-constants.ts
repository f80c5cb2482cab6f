/**
 * Gives tests a fixed app version and web view user agent.
 */
const Constants = {
  expoConfig: { version: '1.2.3' },
  getWebViewUserAgentAsync: async (): Promise<string | null> => 'Android test device',
};

export default Constants;
