import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';

// A state that is still unknown counts as offline.
const isOnline = (state: NetInfoState) => !!state.isConnected;

export const network = {
  isConnected: async () => isOnline(await NetInfo.fetch()),
  /** Reports the present state as soon as it is measured, then every change. */
  subscribe: (listener: (isConnected: boolean) => void) =>
    NetInfo.addEventListener((state) => {
      if (state.type !== NetInfoStateType.unknown) listener(isOnline(state));
    }),
};
