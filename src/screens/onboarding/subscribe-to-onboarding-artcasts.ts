import { getAtmospheresByParamURL, readPublishedFile } from '@/api/configuration-files';
import { getUserData } from '@/api/content';
import { subscribeToChannel } from '@/api/favorites';
import { isBusiness, titlesReverse } from '@/models/roles';
import { store } from '@/store/store';
import { setUserData, type UserData } from '@/store/user-data';

type ArtcastsByName = Partial<Record<string, number[]>>;

interface AutoSubscriptions {
  autoSubscriptionByIndustry?: ArtcastsByName;
  autoSubscriptionByRole?: ArtcastsByName;
}

/** What sign-up has just told the service about the person comes back with their record. */
export async function refreshUser(): Promise<UserData | undefined> {
  const { url } = store.getState().userData;
  const fresh: UserData | undefined = url ? await getUserData(url) : undefined;
  if (fresh) store.dispatch(setUserData(fresh));
  return fresh;
}

/** Gives a new member artcasts to start with, chosen for their industry or else their role. */
export async function subscribeToOnboardingArtcasts() {
  const { title, industry } = store.getState().userData;
  const fresh = await refreshUser();
  const industryKey = isBusiness(title) ? industry || 'other' : fresh?.industry;
  try {
    const file = await readPublishedFile<AutoSubscriptions>(getAtmospheresByParamURL());
    const artcasts = industryKey
      ? file.autoSubscriptionByIndustry?.[industryKey]
      : file.autoSubscriptionByRole?.[titlesReverse[title ?? ''] ?? ''];
    await subscribeToChannel(undefined, artcasts);
  } catch {
    // Without the file there is nothing to choose from. Home has art for everyone.
  }
}
