const isOnline = () => navigator.onLine;

export const network = {
  isConnected: async () => isOnline(),
  /** Reports the present state at once, then every change. */
  subscribe: (listener: (isConnected: boolean) => void) => {
    const report = () => listener(isOnline());
    const events = ['online', 'offline'];
    events.forEach((event) => window.addEventListener(event, report));
    report();
    return () => events.forEach((event) => window.removeEventListener(event, report));
  },
};
