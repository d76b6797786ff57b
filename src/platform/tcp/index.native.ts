import type * as browser from './index';

const CONNECT_TIMEOUT = 5000;

export const exchangeOverTcp: typeof browser.exchangeOverTcp = ({ host, port, text, onText, onError }) => {
  const fail = (reason: unknown) => onError(reason instanceof Error ? reason.message : String(reason));
  import('react-native-tcp-socket')
    .then(({ default: TcpSocket }) => {
      const socket = TcpSocket.createConnection({ host, port, connectTimeout: CONNECT_TIMEOUT }, () =>
        socket.write(text, 'utf8'),
      );
      socket.setEncoding('utf8');
      socket.on('data', (data) => onText(String(data)));
      socket.on('error', fail);
    })
    .catch(fail);
};
