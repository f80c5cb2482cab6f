import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// A state that is still unknown counts as offline.
const isOnline = (state: NetInfoState) => !!state.isConnected;

export const network = {
  isConnected: async () => isOnline(await NetInfo.fetch()),
  /** Reports the present state at once, then every change. */
  subscribe: (listener: (isConnected: boolean) => void) =>
    NetInfo.addEventListener((state) => listener(isOnline(state))),
};
