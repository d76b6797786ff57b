import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL: string };
}

// `npm start` sets the variable to the service's port.
const port = process.env.EXPO_PUBLIC_LOCAL_SERVICE_PORT ?? '4000';

// In development the service runs on the machine that served the bundle. A built app contains its bundle, so the URL
// has no host.
const bundle = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
const host = /^https?:\/\/(\[[^\]]+\]|[^:/]+)/.exec(bundle)?.[1] ?? 'localhost';

export const localOrigin = `http://${host}:${port}`;
