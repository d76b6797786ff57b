/** The signed-in person's account: password, details, picture, and the confirmation of the e-mail address. */
import { showConfirmEmailToast } from '@/alerts/toast-presets';
import { UPLOAD_URL } from '@/environment/settings';
import { isOwnWebLink } from '@/environment/web-links';
import { cancelWhenLate } from '@/platform/cancel-when-late';
import { forgetLaunchLink } from '@/platform/links';
import { readFile } from '@/platform/local-files';
import { showShortToast } from '@/platform/short-toast';
import { inThisSession } from '@/store/session';
import { store } from '@/store/store';
import { setUserData, type UserData, withoutOwnFields } from '@/store/user-data';
import { translate } from '@/strings/translate';

import { get, post } from './post';
import { isAccepted } from './reply';

/** Changed when the reply's message is of type "info". */
export const updatePassword = (current: string, newPassword: string, confirm: string) =>
  post('/users/changePassword', { json: { current, new: newPassword, confirm } });

/** Saves the whole record with the changes in it. */
export const updateData = (user: UserData, changes: object = {}) =>
  post('/users/updateDetails', { json: { User: { ...withoutOwnFields(user), ...changes } } });

export interface PictureFile {
  uri: string;
  fileName?: string | null;
  mimeType?: string;
}

interface StorageTicket {
  key: string;
  policy: string;
  signature: string;
}

/** Timeout in milliseconds: pictures are uploaded in full size, possibly over a slow connection. */
const UPLOAD_PATIENCE = 10 * 60_000;

/** Uploads a new profile picture and returns its path; false when any step failed. */
export async function updateImage(picture: PictureFile, userId: number): Promise<string | false> {
  const assets = await get<{ s3?: { folder: string; profile: string; bucket: string } }>(
    '/users/getS3UsersAssets',
  );
  const ticket = await get<StorageTicket>(`/Users/getUserProfileS3AccessToken/profile/${userId}`);
  if (!assets?.s3 || !ticket?.key) return false;

  const { folder, profile, bucket } = assets.s3;
  const form = new FormData();
  form.append('key', `${folder}/${profile}`);
  form.append('acl', 'public-read');
  form.append('Content-Type', picture.mimeType ?? 'image/jpeg');
  form.append('AWSAccessKeyId', ticket.key);
  form.append('policy', ticket.policy);
  form.append('signature', ticket.signature);
  try {
    form.append('file', await readFile(picture.uri), picture.fileName ?? 'profile');
    const address = UPLOAD_URL.replace('{bucket}', bucket);
    const send = (signal: AbortSignal) => fetch(address, { method: 'POST', body: form, signal });
    const stored = await inThisSession(cancelWhenLate(send, undefined, UPLOAD_PATIENCE));
    if (!stored.ok) return false;
  } catch {
    return false;
  }
  return (await post<{ path?: string }>('/users/uploadedProfilePic'))?.path ?? false;
}

/** Returns whether the mail was sent; if so, shows a toast. */
export async function resendVerificationEmail(email: string): Promise<boolean> {
  const reply = await post('/users/reSendConfirmationMail', { json: { email } });
  const isSent = isAccepted(reply);
  if (isSent) showShortToast(translate('toastMessages').verificationEmailSent);
  return isSent;
}

/** Opens the link of a confirmation mail. The result is in the URL that the service redirects to. */
export async function confirmEmail(link: string): Promise<void> {
  if (!isOwnWebLink(link)) return;
  try {
    const { url } = await inThisSession(cancelWhenLate((signal) => fetch(link, { signal })));
    const status = new URL(url).searchParams.get('v') ?? '3';
    showConfirmEmailToast(status);
    forgetLaunchLink();
    if (status === '1') store.dispatch(setUserData({ verified: true }));
  } catch {
    // The link stays valid: the person can open it again.
  }
}
