/** Private links: reading and accepting received ones, preparing and sending new ones. */
import type { ApiResponse } from '@/models/api-response';
import type { Edition } from '@/models/artwork';
import type {
  DownloadResolution,
  TransferAction,
  TransferPresetAction,
  TransferPresetIds,
} from '@/models/transfer';
import { syncFavorites, syncSubscriptions } from '@/store/sync-own-lists';

import { readOne } from './pages';
import { post } from './post';
import { isObject, isText, listOf } from './records';
import { isReply } from './reply';
import { synced } from './synced';
import { addPriceTexts } from './transfer-prices';

type Id = number | string;

/** "error" without a readable reply. */
export async function isPublishActive(publishUniqueSeq: string, artworkId?: Id, channelUrlName?: string) {
  const reply = await post<{ isPublishActive?: boolean }>('/transfer/isPublishActive', {
    publishUniqueSeq,
    artworkId,
    channelUrlName: channelUrlName ?? null,
  });
  return isReply(reply) ? reply?.isPublishActive : 'error';
}

/** "error" without a reply. */
export async function isPasswordRequiredForPublish(publishUniqueSeq: string) {
  const reply = await post<{ isPasswordRequired?: boolean }>('/transfer/isPasswordRequiredForPublish', {
    publishUniqueSeq,
  });
  return reply?.isPasswordRequired ?? 'error';
}

/** The link's actions, or the whole reply with a `message` when the link needs its password. */
export async function getEntityPresetActions(
  artworkId: Id | undefined,
  publishUniqueSeq: string,
  password = '',
  channelUrlName?: string,
): Promise<TransferPresetAction[] | ApiResponse | undefined> {
  const reply = await post<ApiResponse & { actions?: TransferPresetAction[] }>(
    '/transfer/getEntityPresetActions',
    { artworkId, publishUniqueSeq, password, channelUrlName },
  );
  // Whatever its status: a wrong password may be refused as a server error. Gateways send their message as a text.
  if (isObject(reply?.message)) return reply;
  try {
    const actions = listOf(reply?.actions, ({ id }) => Boolean(id));
    return actions && addPriceTexts(actions);
  } catch {
    return undefined;
  }
}

export const getArtworkDataFromTransfer = (artworkId: Id, publishUniqueSeq: string, password = '') =>
  synced(
    readOne('artwork', '/artworks/getArtworkData', { artworkId, publishUniqueSeq, password }),
    syncFavorites,
  );

export function getChannelDataFromTransfer(
  channelUrlName: string,
  publishUniqueSeq: string,
  password = '',
  isEdit = false,
  load = 1,
) {
  const fields = { channelUrlName, isEdit, publishUniqueSeq, password };
  const path = `/channels/getChannelDataByUrlName?load=${load}`;
  return synced(readOne('channel', path, fields), syncSubscriptions);
}

/** `new_value` is true when the action is now in effect. */
type ToggleReply = ApiResponse & { new_value?: boolean };

/** Accepts what a link offers, or gives a work back. */
export const toggleAcceptedArtwork = (
  artworkId: Id,
  publishUniqueSeq: string,
  password = '',
  actionId = 'share',
  actionParameters = '{}',
) =>
  post<ToggleReply>('/artworks/toggleAcceptedArtwork', {
    artworkId,
    publishUniqueSeq,
    password,
    actionId,
    actionParameters,
  });

export const toggleArtworkConsignee = (
  artworkId: Id,
  actionId = '7',
  publishUniqueSeq = '',
  actionParameters = '{}',
  password = '',
) =>
  post<ToggleReply>('/artworks/toggleArtworkConsignee', {
    artworkId,
    publishUniqueSeq,
    password,
    actionId,
    actionParameters,
  });

export const toggleTransferOwnership = (
  artworkId: Id,
  publishUniqueSeq: string,
  password = '',
  actionParameters = '[]',
) =>
  post<ToggleReply>('/artworks/toggleTransferOwnership', {
    artworkId,
    publishUniqueSeq,
    password,
    actionParameters,
  });

export const toggleTransferSubscribe = (
  channelId: Id,
  publishUniqueSeq: string,
  actionParameters: string,
  password = '',
  mode: 'subscribe' | 'unsubscribe' = 'subscribe',
) =>
  post<ToggleReply>(
    `/channelSubscriptions/${mode === 'subscribe' ? 'subscribeToChannel' : 'unsubscribeToChannel'}`,
    { channelId, publishUniqueSeq, password, actionParameters },
  );

const itemId = (isArtwork: boolean, id: Id) => (isArtwork ? { artworkId: id } : { channelId: id });

/** Creates a transfer with the first available action and returns its ids, under which the final one is saved. */
export async function getParams(action: TransferAction, url: string, isArtwork: boolean, id: Id) {
  const reply = await post<ApiResponse<TransferPresetIds>>('/transfer/savePreset', {
    json: { actions: [action], url, publish: {}, uniqueSeq: '', ...itemId(isArtwork, id) },
  });
  return reply?.data;
}

/** Sends the transfer: saved when the reply has `data`, refused when it has `errors`. */
export const savePreset = (
  { entityPresetId, publishId, uniqueSeq, invitationCode }: TransferPresetIds,
  actions: TransferAction[],
  url: string,
  email: string,
  isArtwork: boolean,
  id: Id,
  password?: string,
  description?: string,
) =>
  post('/transfer/savePreset', {
    json: {
      presetId: entityPresetId,
      actions,
      url,
      publish: {
        id: '1',
        name: 'mail',
        parameters: { recipients: [{ text: email }], description: description || undefined },
      },
      publishId,
      uniqueSeq,
      invitationCode,
      ...itemId(isArtwork, id),
      password: password || undefined,
    },
  });

type SentResolution = Omit<DownloadResolution, 'id' | 'text'> & { profile: string };

/** The sizes in which the recipient may download the work. */
export async function getResolutions(artworkId: Id): Promise<DownloadResolution[] | undefined> {
  const reply = await post<{ resolutions?: SentResolution[] }>('/artworks/getResolutions', { artworkId });
  // Without a size there is nothing to choose.
  const isChoice = ({ profile, parameters }: SentResolution) =>
    Boolean(profile && parameters?.width && parameters.height);
  return listOf(reply?.resolutions, isChoice)?.map(({ profile, ...rest }) => {
    const { width, height, watermark } = rest.parameters;
    return {
      ...rest,
      id: profile,
      text: `${rest.title} - ${width}x${height} ${watermark ? '(Watermark)' : ''}`,
    };
  });
}

type EditionsRecord = { total_copies?: Id; editions?: Edition[] };

export async function getEditions(artworkId: Id): Promise<(Edition & { text: string })[] | undefined> {
  const reply = await post<ApiResponse<EditionsRecord[]>>('/signedArtworks/getEditions', { artworkId });
  const { editions, total_copies: total } = reply?.data?.[0] ?? {};
  return listOf(editions, ({ id, edition_number }) => Boolean(id && edition_number))?.map((edition) => ({
    ...edition,
    text: [`Edition #${edition.edition_number}`, total].filter(Boolean).join(' / '),
  }));
}

/** Suggests e-mail addresses for the typed text. */
export async function getContacts(query: string): Promise<string[] | undefined> {
  return listOf((await post<{ tags?: string[] }>('/tags/getContacts', { query }))?.tags, isText);
}
