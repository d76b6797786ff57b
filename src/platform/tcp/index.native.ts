import { AppState, Platform } from 'react-native';

import type * as browser from './index';

const CONNECT_TIMEOUT = 5000;
/** In milliseconds, within which the system's question makes the app inactive. */
const QUESTION_DELAY = 1000;

const pause = () => new Promise((resolve) => setTimeout(resolve, QUESTION_DELAY));

async function connect(host: string, port: number) {
  const { default: TcpSocket } = await import('react-native-tcp-socket');
  return new Promise<ReturnType<typeof TcpSocket.createConnection>>((resolve, reject) => {
    const socket = TcpSocket.createConnection({ host, port, connectTimeout: CONNECT_TIMEOUT }, () =>
      resolve(socket),
    );
    socket.on('error', reject);
  });
}

/**
 * At the first connection an iPhone asks whether the app may use the local network. It refuses the connection
 * without waiting for the answer, so connect again after it.
 */
async function connectOnceAllowed(host: string, port: number) {
  let wasInactive = false;
  const subscription = AppState.addEventListener('change', (state) => {
    wasInactive ||= state !== 'active';
  });
  try {
    return await connect(host, port);
  } catch (error) {
    if (!wasInactive) await pause();
    if (!wasInactive) throw error;
    while (AppState.currentState !== 'active') await pause();
    return connect(host, port);
  } finally {
    subscription.remove();
  }
}

export const exchangeOverTcp: typeof browser.exchangeOverTcp = ({ host, port, text, onText, onError }) => {
  const fail = (reason: unknown) => onError(reason instanceof Error ? reason.message : String(reason));
  const connection = Platform.OS === 'ios' ? connectOnceAllowed(host, port) : connect(host, port);
  connection
    .then((socket) => {
      socket.setEncoding('utf8');
      socket.on('data', (data) => onText(String(data)));
      socket.on('error', fail);
      socket.write(text, 'utf8');
    })
    .catch(fail);
};
