/*
 * Shows the user's works and sets as a paged checklist and hands the selection back through the
 * route's params. The chosen filter chip decides which source the list pages through, while the
 * ticked items are kept apart from it, so changing the filter drops no selection. Each press
 * computes a new selection, stores it for display and passes it to setContentData in the same
 * step. The bar at the bottom therefore saves nothing itself: it only goes back, and it shows once
 * the selection differs from contentData.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { getUserCounters } from '@/api/counters';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Checkbox } from '@/components/controls/checkbox/checkbox';
import { FormBar } from '@/components/forms/form/form-bar';
import { ScreenHeader } from '@/components/headers/screen-header/screen-header';
import { COLLAPSED } from '@/components/headers/screen-header/use-header-scroll';
import { PagedList } from '@/components/lists/paged-list/paged-list';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { type FilterChip, getAddContentToChannelFilters } from '@/models/my-area-filters';
import { isPortfolioAvailable } from '@/models/roles';
import { easeLayout } from '@/platform/eased-layout';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import type { ContentCountersState } from '@/store/content-counters';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { type ContentItem, holds, keyOf, toggled } from './channel-content';
import { getSources } from './content-sources';
import { ItemNames, itemName, SquarePicture } from './item-parts';

const PAGE_SIZE = 15;

/** "Portfolio (12), Vault (3), Saved Artworks (40)."; unknown counts are left out. */
function useCounterLine(withPortfolio: boolean) {
  const userId = useAppSelector(({ userData }) => userData.id);
  const [counters, setCounters] = useState<Partial<ContentCountersState>>();
  useEffect(() => {
    // The request waits for a user id and is repeated when the id changes. Until the first answer
    // the line is empty.
    if (userId) void getUserCounters(userId).then(setCounters);
  }, [userId]);

  if (!counters) return '';
  const { portfolio, vault, favorites } = translate('filters');
  const parts: [label: string, count?: number][] = [
    [vault, counters.vaultCounter],
    [favorites, counters.favoritesCounter],
  ];
  if (withPortfolio) parts.unshift([portfolio, counters.portfolioCounter]);
  // Only undefined drops the brackets, so a count of 0 is still shown. A vault of 3 and an unknown
  // number of favorites give "Vault (3), Saved Artworks."
  return `${parts.map(([label, count]) => (count === undefined ? label : `${label} (${count})`)).join(', ')}.`;
}

/** All of the user's works and sets, to select the content of a new channel. */
export function AddContentToChannel() {
  const { contentData = [], setContentData } = useParams('AddContentToChannel');
  const [styles] = useStyles(createStyles);
  const withPortfolio = useAppSelector(({ userData }) =>
    isPortfolioAvailable(userData.title, userData.organization_type),
  );
  // The params only supply the starting value; from then on the ticks are drawn from this state.
  const [ticked, setTicked] = useState(contentData);
  const [chip, setChip] = useState<FilterChip | null>(null);
  const source = getSources(chip?.key.toString(), withPortfolio);
  const paging = usePagedItems({ source, pageSize: PAGE_SIZE, filter: chip?.key.toString() });
  const counter = useCounterLine(withPortfolio);
  // The list isn't given this value, so its scrolling doesn't feed the header.
  const scrollY = useSharedValue(COLLAPSED);

  const selectChip = (next: FilterChip | null) => {
    easeLayout();
    setChip(next);
  };
  // Updates the form at once, so that the selection is kept however the screen is left.
  const toggle = (item: ContentItem) => {
    // A newly ticked item goes to the end, so unticking and ticking the first of A, B gives B, A.
    const items = toggled(ticked, item);
    setTicked(items);
    setContentData(items);
  };
  // Order counts as well as membership: the same two works ticked in another order give
  // "artwork-2,artwork-1" instead of "artwork-1,artwork-2", and the bar shows. The keys include
  // the kind, so swapping a work for a set of the same id is noticed too.
  const hasChanged = ticked.map(keyOf).join() !== contentData.map(keyOf).join();

  return (
    <View style={styles.screen}>
      <ScreenHeader
        title={translate('createChannel').addContent}
        counter={counter}
        scrollY={scrollY}
        isOverColumn
        filtersData={getAddContentToChannelFilters(withPortfolio)}
        selectedFilter={chip}
        setSelectedFilter={selectChip}
      />
      <View style={styles.column}>
        <PagedList
          paging={paging}
          getKey={({ id }) => id}
          rowGap={vs(10)}
          emptyText={translate('placeholders').nothingFound}
          renderItem={({ item }) => (
            <PickerRow item={item} isTicked={holds(ticked, item)} onPress={() => toggle(item)} />
          )}
        />
      </View>
      <FormBar
        text={translate('buttons').saveAndContinue}
        onPress={NavigationService.back}
        show={hasChanged}
      />
    </View>
  );
}

interface PickerRowProps {
  item: ContentItem;
  isTicked: boolean;
  onPress: () => void;
}

/**
 * The whole row is the control and carries the checkbox role and state. The Checkbox inside gets
 * no handler and only mirrors isTicked, which the screen works out from its selection.
 */
function PickerRow({ item, isTicked, onPress }: PickerRowProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={isTicked}
      aria-label={itemName(item)}
      onPress={onPress}
      style={styles.row}
    >
      <Checkbox checked={isTicked} />
      <SquarePicture item={item} />
      <ItemNames item={item} />
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: MAX_SCREEN_WIDTH },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: vs(10),
      borderBottomWidth: vs(1),
      borderBottomColor: colors.separator,
    },
  });
