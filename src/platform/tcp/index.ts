/** A plain connection to another device in the local network. A browser can open none. */
export interface TcpExchange {
  host: string;
  port: number;
  /** Sent as soon as the connection is open. */
  text: string;
  /** Called for every piece that arrives. */
  onText: (text: string) => void;
  onError: (reason: string) => void;
}

export function exchangeOverTcp({ onError }: TcpExchange): void {
  onError('a browser can’t connect to other devices');
}
