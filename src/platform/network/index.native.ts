import { configure, NetInfoStateType, useNetInfo } from '@react-native-community/netinfo';

// On iOS the library would request a page of Google's every minute, for `isInternetReachable`, which nobody reads.
configure({ reachabilityShouldRun: () => false });

export function useIsConnected(): boolean | null {
  const { type, isConnected } = useNetInfo();
  // The library calls a network of unknown type, and one that it has yet to look up, not connected.
  return type === NetInfoStateType.unknown ? null : isConnected;
}
