import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { FilterChip } from '@/models/my-area-filters';
import type { OwnListParams } from '@/routes/route-params';
import { type PageNavigation, useParams } from '@/routes/use-params';

interface Answers {
  chips: FilterChip[];
  choose: (chip: FilterChip) => void;
  refresh: () => void;
}

export function useRequests({ chips, choose, refresh }: Answers) {
  const navigation = useNavigation<PageNavigation<'MyVault'>>();
  const isFocused = useIsFocused();
  const { selectFilterByKey, action } = useParams('MyVault');
  const hasOpened = useRef(false);
  const clear = (params: OwnListParams) => navigation.setParams(params);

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
