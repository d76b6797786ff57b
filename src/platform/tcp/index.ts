/** A TCP connection to a device in the local network. Browsers connect through the local service. */
export interface TcpExchange {
  host: string;
  port: number;
  /** Sent as soon as the connection is open. */
  text: string;
  /** Called for each chunk received. */
  onText: (text: string) => void;
  onError: (reason: string) => void;
}

export function exchangeOverTcp({ onText, onError, ...exchange }: TcpExchange): void {
  fetch('/tcp', { method: 'POST', body: JSON.stringify(exchange) }).then(
    async (reply) => (reply.ok ? onText(await reply.text()) : onError(await reply.text())),
    (error) => onError(String(error)),
  );
}
