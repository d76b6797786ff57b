import { refreshUser } from '@/actions/account/refresh-user';
import { getAtmospheresByParamURL, readPublishedFile } from '@/api/configuration-files';
import { subscribeToChannel } from '@/api/favorites';
import { isBusiness, titlesReverse } from '@/models/roles';
import { store } from '@/store/store';

type ArtcastsByName = Partial<Record<string, number[]>>;

interface AutoSubscriptions {
  autoSubscriptionByIndustry?: ArtcastsByName;
  autoSubscriptionByRole?: ArtcastsByName;
}

/** Subscribes a new member to artcasts for their industry or, without one, their role. */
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
    // Ignored: without the file there is nothing to subscribe to, and Home has art for everyone.
  }
}
