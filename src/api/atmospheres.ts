/*
 * Picks the atmospheres that suit a member or an industry and fills in their artcasts. Two
 * published files are read in parallel: one holds the atmospheres with the ids of their artcasts,
 * the other lists atmosphere ids by industry and role. `choose` takes a list from the second, and
 * `read` filters the first by it and loads all artcasts in one call.
 */
import type { Channel } from '@/models/channel';
import { isOrganization, titlesReverse } from '@/models/roles';
import { store } from '@/store/store';

import { ATMOSPHERES_BY_PARAM_URL, getAtmospheresURL, readPublishedFile } from './configuration-files';
import { getChannelsData } from './content';

/** Artcasts that make a room feel a certain way. */
export interface Atmosphere {
  id: number;
  title: string;
  description: string;
  artcasts: Channel[];
}

interface PublishedAtmospheres {
  data: (Omit<Atmosphere, 'artcasts'> & { artcasts: Channel['id'][] })[];
}

type IdsByName = Record<string, Atmosphere['id'][] | undefined>;

interface AtmosphereChoice {
  byIndustry: IdsByName;
  byRole: IdsByName;
}

function choose({ byIndustry, byRole }: AtmosphereChoice, chosenIndustry?: string | null) {
  const { title, industry: ownIndustry } = store.getState().userData;
  // An industry passed in wins over the member's own. An organization with neither gets `other`;
  // anyone else is looked up by role.
  const industry = chosenIndustry || ownIndustry || (isOrganization(title) && 'other');
  return industry ? byIndustry[industry] : byRole[titlesReverse[title ?? ''] ?? ''];
}

async function read(limit?: number, industry?: string | null): Promise<Atmosphere[] | undefined> {
  const [{ data }, choice] = await Promise.all([
    readPublishedFile<PublishedAtmospheres>(getAtmospheresURL()),
    readPublishedFile<AtmosphereChoice>(ATMOSPHERES_BY_PARAM_URL),
  ]);
  const ids = choose(choice, industry);
  if (!ids) return undefined;
  // `filter` keeps the order of the file, not of `ids`. A limit of 0 means no limit, whereas
  // `slice(0, 0)` would return nothing.
  const chosen = data.filter(({ id }) => ids.includes(id)).slice(0, limit || undefined);
  const artcasts = await getChannelsData(chosen.flatMap((atmosphere) => atmosphere.artcasts));
  if (!artcasts?.length) return undefined;

  const byId = new Map(artcasts.map((artcast) => [artcast.id, artcast]));
  // An artcast that didn't load is left out, but its atmosphere stays, even with an empty list.
  return chosen.map((atmosphere) => ({
    ...atmosphere,
    artcasts: atmosphere.artcasts.flatMap((id) => byId.get(id) ?? []),
  }));
}

/** Atmospheres for the signed-in person, or for the industry; undefined on failure. */
export const getAtmospheres = (limit?: number, industry?: string | null) =>
  read(limit, industry).catch(() => undefined);
