import Constants from 'expo-constants';

const PORT = 4000;

// A phone in development reaches the machine that served its bundle.
const [host] = (Constants.expoConfig?.hostUri ?? 'localhost').split(':');

export const localOrigin = `http://${host}:${PORT}`;
