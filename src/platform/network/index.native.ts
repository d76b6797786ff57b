import { configure, useNetInfo } from '@react-native-community/netinfo';

// On iOS the library would request a page of Google's every minute, for `isInternetReachable`, which nobody reads.
configure({ reachabilityShouldRun: () => false });

export function useIsConnected(): boolean | null {
  return useNetInfo().isConnected;
}
