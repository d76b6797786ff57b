import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL: string };
}

// `npm start` names the port that it gave the service.
const port = process.env.EXPO_PUBLIC_LOCAL_SERVICE_PORT ?? '4000';

// A phone in development reaches the machine that served its bundle. A built app carries its own.
const bundle = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
const host = /^https?:\/\/(\[[^\]]+\]|[^:/]+)/.exec(bundle)?.[1] ?? 'localhost';

export const localOrigin = `http://${host}:${port}`;
