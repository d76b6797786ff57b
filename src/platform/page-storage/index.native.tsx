import { lazy, Suspense, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import type * as browser from './index';

const WebView = lazy(async () => ({ default: (await import('react-native-webview')).WebView }));

interface Task {
  address: string;
  keys: readonly string[];
}

let task: Task | undefined;
const listeners = new Set<() => void>();

function setTask(next: Task | undefined) {
  task = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const forgetPageEntries: typeof browser.forgetPageEntries = (address, keys) =>
  setTask({ address, keys });

const scriptFor = (keys: readonly string[]) => `
  ${JSON.stringify(keys)}.forEach((key) => localStorage.removeItem(key));
  window.ReactNativeWebView.postMessage('done');
  true;`;

export function PageStorageHost() {
  const current = useSyncExternalStore(subscribe, () => task);
  if (!current) return null;
  return (
    <View aria-hidden style={styles.hidden}>
      <Suspense>
        <WebView
          // An empty page with the origin of that address; loads without a request.
          source={{ html: '<!doctype html>', baseUrl: current.address }}
          injectedJavaScript={scriptFor(current.keys)}
          onMessage={() => setTask(undefined)}
        />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
