/*
 * Connects the list state that useCatalogs holds to the shared channel page. The chip row and the
 * route parameter both lead to `selectChip`, so the list, its total and the highlighted chip
 * change together. A chip named in the route is applied once and then taken out of the parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { ANALYTICS_ORIGINS, ENTITY_LISTS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { MY_AREA_CATALOG_FILTERS } from '@/models/my-area-filters';
import { type PageNavigation, useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';

import { ChannelsScreen } from './channels-screen';
import { useCatalogs } from './use-catalogs';

/** The catalogues that the person made, and those that they added. */
export function Catalogs() {
  const navigation = useNavigation<PageNavigation<'MyCatalogs'>>();
  const { selectFilterByKey } = useParams('MyCatalogs');
  const { paging, total, chip, selectChip } = useCatalogs();

  const selectNamedChip = useEffectEvent(() => {
    const named = MY_AREA_CATALOG_FILTERS.find(({ key }) => key === selectFilterByKey);
    if (!named) return;
    // Clearing the parameter lets a later navigation with the same key change it again and so
    // rerun the effect. The clearing reruns the effect too, but undefined matches no chip and that
    // run returns at once.
    navigation.setParams({ selectFilterByKey: undefined });
    // Screens that pass a chip have changed its list.
    if (named.key === chip?.key) paging.reload();
    else selectChip(named);
  });
  useEffect(() => selectNamedChip(), [selectFilterByKey]);

  return (
    <ChannelsScreen
      title={translate('myAreaTitles').allCatalogs}
      context={APP_CONTEXTS.MY_AREA.MY_AREA_CATALOGS}
      paging={paging}
      total={total}
      noun={translate('subtitles').catalogs}
      kind="catalogs"
      origin={ANALYTICS_ORIGINS.MY_AREA_CATALOGS_PAGE}
      filters={{
        data: MY_AREA_CATALOG_FILTERS,
        selectedFilter: chip,
        setSelectedFilter: selectChip,
        type: ENTITY_LISTS.CATALOGS,
      }}
    />
  );
}
