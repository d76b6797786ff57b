import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { FilterChip } from '@/models/my-area-filters';

/** Set by other screens that open the list. Each param is cleared once it is handled. */
interface OwnWorksParams {
  /** After an upload, a purchase or an accepted offer: where the new work is. */
  selectFilterByKey?: FilterChip['key'] | null;
  action?: string | null;
}

interface Answers {
  chips: FilterChip[];
  choose: (chip: FilterChip) => void;
  refresh: () => void;
}

export function useRequests({ chips, choose, refresh }: Answers) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { selectFilterByKey, action } = (useRoute().params ?? {}) as OwnWorksParams;
  const hasOpened = useRef(false);
  const clear = (params: OwnWorksParams) => navigation.setParams(params as object);

  const update = useEffectEvent(() => {
    const isNew = !hasOpened.current;
    hasOpened.current = true;
    if (action !== 'update') return;
    clear({ action: undefined });
    if (!isNew) refresh();
  });
  useEffect(() => {
    if (isFocused) update();
  }, [isFocused, action]);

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
