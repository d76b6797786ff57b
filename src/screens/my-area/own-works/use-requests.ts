import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { updateOwnLists } from '@/actions/update-own-lists';
import { getArtworkData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import type { FilterChip } from '@/models/my-area-filters';

/** What other screens ask of a list that they lead to. Each request is cleared once it is met. */
interface OwnWorksParams {
  /** After an upload, a purchase or an accepted offer: where the new work is. */
  selectFilterByKey?: FilterChip['key'] | null;
  action?: string | null;
  /** The one work that has changed; without it, all may have. */
  id?: Artwork['id'];
  /** The list that it stands in. */
  relatesTo?: Artwork['relatesTo'];
}

async function renewArtwork(id: Artwork['id'], relatesTo: Artwork['relatesTo']) {
  const artwork = await getArtworkData(id);
  if (artwork) updateOwnLists({ ...artwork, relatesTo });
}

interface Answers {
  chips: FilterChip[];
  choose: (chip: FilterChip) => void;
  refresh: () => void;
}

export function useRequests({ chips, choose, refresh }: Answers) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { selectFilterByKey, action, id, relatesTo } = (useRoute().params ?? {}) as OwnWorksParams;
  const hasOpened = useRef(false);
  const clear = (params: OwnWorksParams) => navigation.setParams(params as object);

  const update = useEffectEvent(() => {
    const isNew = !hasOpened.current;
    hasOpened.current = true;
    if (action !== 'update') return;
    clear({ action: undefined, id: undefined, relatesTo: undefined });
    // A work that was found by searching doesn't know its list.
    if (id && relatesTo) void renewArtwork(id, relatesTo);
    else if (!isNew) refresh();
  });
  useEffect(() => {
    if (isFocused) update();
  }, [isFocused, action, id]);

  const asked = selectFilterByKey
    ? chips.flatMap(({ data = [] }) => data).find(({ key }) => key === selectFilterByKey)
    : undefined;
  const chooseAsked = useEffectEvent((chip: FilterChip) => {
    choose(chip);
    clear({ selectFilterByKey: undefined });
  });
  useEffect(() => {
    if (asked) chooseAsked(asked);
  }, [asked]);
}
