import Constants from 'expo-constants';

// `npm start` names the port that it gave the service.
const port = process.env.EXPO_PUBLIC_LOCAL_SERVICE_PORT ?? '4000';

// A phone in development reaches the machine that served its bundle.
const [host] = (Constants.expoConfig?.hostUri ?? 'localhost').split(':');

export const localOrigin = `http://${host}:${port}`;
