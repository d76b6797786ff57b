/*
 * Runs `exchangeOverTcp` with a fake socket and a fake clock to check whether the text is sent or
 * the error reported. `answerWith` scripts the outcome of each connection, `change` plays the
 * app's state changes, and each row of the table combines the two.
 */
import { AppState, type AppStateStatus, Platform } from 'react-native';
import TcpSocket from 'react-native-tcp-socket';

import { exchangeOverTcp } from '.';

jest.mock('react-native-tcp-socket', () => ({
  __esModule: true,
  default: { createConnection: jest.fn() },
}));

const REFUSED = 'No route to host';

/** Each connection is refused or opened after 100 ms; returns what was sent. */
function answerWith(...answers: ('refused' | 'open')[]) {
  const sent: string[] = [];
  const connect = (_: unknown, onOpen: () => void) => {
    // Taken once per connection, so a second attempt gets the second entry.
    const answer = answers.shift();
    const on = (event: string, tell: (error: string) => void) => {
      if (event === 'error' && answer === 'refused') setTimeout(tell, 100, REFUSED);
    };
    if (answer === 'open') setTimeout(onOpen, 100);
    return { on, setEncoding() {}, write: (text: string) => sent.push(text) };
  };
  jest.mocked(TcpSocket.createConnection).mockImplementation(connect as never);
  return sent;
}

const change = (state: AppStateStatus) => {
  AppState.currentState = state;
  // The mock's record also keeps listeners that were removed, hence the `mockClear` in each row.
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listen]) => listen(state));
};

const isIPhone = Platform.OS === 'ios';

test.each([
  ['is sent after the system’s question', ['refused', 'open'] as const, true, isIPhone],
  ['isn’t sent if the answer was no', ['refused', 'refused'] as const, true, false],
  ['isn’t sent again without a question', ['refused', 'open'] as const, false, false],
  ['is sent at once where the app may connect', ['open', 'open'] as const, true, true],
])('a sign-in %s', async (_, answers, isAsked, isSent) => {
  jest.useFakeTimers();
  jest.mocked(AppState.addEventListener).mockClear();
  AppState.currentState = 'active';
  const sent = answerWith(...answers);
  const onError = jest.fn();
  exchangeOverTcp({ host: '10.0.0.2', port: 5000, text: 'session', onText() {}, onError });
  // The refusal at 100 ms starts a pause of 1000 ms; the question at 500 ms falls within it.
  await jest.advanceTimersByTimeAsync(500);
  if (isAsked) change('inactive');
  await jest.advanceTimersByTimeAsync(8000);
  // A retry waits while the app is inactive, so only a first connection that opened has sent by
  // now.
  expect(sent).toHaveLength(answers[0] === 'open' ? 1 : 0);
  change('active');
  // Enough for the next look at the app's state, at most 1000 ms away, and the 100 ms of the new
  // connection.
  await jest.advanceTimersByTimeAsync(2000);
  expect(sent).toEqual(isSent ? ['session'] : []);
  expect(onError.mock.calls).toEqual(isSent ? [] : [[REFUSED]]);
});
