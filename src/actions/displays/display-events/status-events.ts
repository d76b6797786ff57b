import { refreshDisplayStatus } from '@/actions/displays/refresh-display-status';
import { getChannelData } from '@/api/content';
import { registerRemoteForUser } from '@/api/displays';
import { parseToUTCDate } from '@/models/display-contact';
import type { DisplayEventData } from '@/models/push-message';
import { addToReport } from '@/models/read-display-report';
import { getItem } from '@/platform/storage';
import { setExternalData, setKeepAliveInterval, setStatus } from '@/store/remote';
import { store } from '@/store/store';

const remote = () => store.getState().remote;

/** An older player can play a channel that isn't in its content; the remote then shows that channel. */
async function followExternalChannel() {
  const { current, status, externalData } = remote();
  const { CurContentType, CurChannel } = status.current_status ?? {};
  if (CurContentType !== 'discover' || !CurChannel) {
    if (externalData) store.dispatch(setExternalData(null));
    return;
  }
  if (externalData?.id === CurChannel) return;
  const channel = await getChannelData(CurChannel, 1);
  const isStillPlayed = remote().status.current_status?.CurChannel === CurChannel;
  if (remote().current.id === current.id && isStillPlayed) store.dispatch(setExternalData(channel ?? null));
}

/** Returns whether the display has reported its status; a player that is still starting hasn't. */
export async function followStatus(): Promise<boolean> {
  const status = await refreshDisplayStatus();
  if (status) await followExternalChannel();
  return status !== undefined;
}

/** In milliseconds. Messages that are a little out of order do no harm. */
const OUTDATED = 60_000;

/** Push messages can be delivered late, and would set the remote back to an old work and a lost connection. */
function isOutdated(lastAccessed: string | undefined) {
  const [told, known] = [lastAccessed, remote().report.last_accessed].map(parseToUTCDate);
  return Boolean(told && known && known.getTime() - told.getTime() > OUTDATED);
}

/** The message contains the changed fields. Only a new playlist needs a request. */
export async function followReport({ lastAccessed, ...fields }: DisplayEventData) {
  if (isOutdated(lastAccessed)) return;
  const { report } = remote();
  const { Playlist, ETAG } = report.current_status ?? {};
  store.dispatch(
    setStatus({
      current_status: addToReport(report.current_status, fields),
      last_accessed: lastAccessed ?? report.last_accessed,
    }),
  );
  await followExternalChannel();
  if (Playlist && ETAG !== fields.ETAG) await refreshDisplayStatus();
}

/** Confirms to the player that this phone is still its remote. */
export async function answerPlayer(verificationCode: string | undefined) {
  const { id } = remote().current;
  if (id === undefined) return;
  const token = await getItem('pushyToken').catch(() => null);
  const reply = await registerRemoteForUser(token, id, verificationCode);
  const seconds = reply?.data?.DeviceKeepAliveIntervalInSeconds;
  if (seconds && remote().current.id === id) store.dispatch(setKeepAliveInterval(seconds));
}
