import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { logChangeFilter } from '@/messaging/analytics/search-events';
import type { AppContext } from '@/models/app-contexts';
import { ARTISTS_FILTER, type FilterChip } from '@/models/my-area-filters';
import { easeLayout } from '@/platform/eased-layout';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { Chip } from './chip';

export interface FiltersProps {
  data: FilterChip[];
  /** Owned by the list: pressing a chip only asks for a change. */
  selectedFilter?: FilterChip | null;
  setSelectedFilter?: (filter: FilterChip | null) => void;
  /** The list's name for analytics. */
  type?: string;
  /** Which list the search by artist opens. */
  context?: AppContext;
  /** Hides the other chips once one is selected. */
  withCollapsing?: boolean;
  /** Key of a chip that is pressed as soon as loading has finished. */
  selectFilter?: FilterChip['key'];
  loading?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const { all } = translate('filters');

/** A row of chips, one of which is selected at a time; some open a group of further chips. */
export function Filters({
  data,
  selectedFilter,
  setSelectedFilter,
  type = '',
  context,
  withCollapsing = true,
  selectFilter,
  loading = false,
  contentContainerStyle,
}: FiltersProps) {
  const [styles] = useStyles(createStyles);
  const [openGroup, setOpenGroup] = useState<FilterChip | null>(null);
  const row = useRef<ScrollView>(null);
  const rowWidth = useRef(0);
  const places = useRef(new Map<FilterChip['key'], LayoutRectangle>());
  const selectedKey = selectedFilter?.key;
  const isIn = (group: FilterChip) => Boolean(group.data?.some(({ key }) => key === selectedKey));
  // The screen can change the filter itself: that closes the open group, or opens the one that has the new chip.
  if (openGroup && selectedKey !== undefined && !isIn(openGroup)) setOpenGroup(null);
  const shownGroup = data.find(isIn) ?? openGroup;

  /** Scrolls the pressed chip to the centre; with collapsing, to the start. */
  const scrollTo = ({ key }: FilterChip) => {
    const { x = 0, width = 0 } = (!withCollapsing && places.current.get(key)) || {};
    row.current?.scrollTo({ x: Math.max(0, x + (width - rowWidth.current) / 2), animated: true });
  };

  const pressGroup = (group: FilterChip) => {
    const isOpen = shownGroup?.key === group.key;
    setOpenGroup(isOpen ? null : group);
    if (isOpen) setSelectedFilter?.(null);
  };

  const choose = (filter: FilterChip) => {
    const from = selectedFilter?.label || all;
    logChangeFilter(type, from, filter.label === selectedFilter?.label ? all : filter.label);
    setSelectedFilter?.(filter.key === selectedKey ? null : filter);
  };

  const press = (filter: FilterChip) => {
    if (filter.key === ARTISTS_FILTER.key && !filter.data) {
      return NavigationService.navigate('SearchByUserContent', { context, selectFilter: filter.key });
    }
    easeLayout();
    scrollTo(filter);
    if (filter.data) pressGroup(filter);
    else choose(filter);
  };

  const begin = useEffectEvent(() => {
    const filter = data.find(({ key }) => key === selectFilter);
    if (filter) press(filter);
  });
  // Once for each load, not for each press.
  useEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- the chips are there first, then one is pressed
    if (!loading) begin();
  }, [loading]);

  const hasChoice = selectedKey !== undefined || shownGroup !== null;
  const isChosen = ({ key, data: chips }: FilterChip) => key === (chips ? shownGroup?.key : selectedKey);

  return (
    <ScrollView
      ref={row}
      horizontal
      nestedScrollEnabled
      role="toolbar"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => {
        rowWidth.current = nativeEvent.layout.width;
      }}
      style={styles.row}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      {withCollapsing && !hasChoice && <Chip text={all} look="active" style={styles.chip} />}
      {data
        .filter((filter) => !withCollapsing || !hasChoice || isChosen(filter))
        .map((filter) => (
          <View
            key={filter.key}
            onLayout={({ nativeEvent }) => places.current.set(filter.key, nativeEvent.layout)}
            style={styles.entry}
          >
            <Chip
              text={filter.label}
              look={isChosen(filter) ? 'active' : 'plain'}
              isSelected={isChosen(filter) && (withCollapsing || Boolean(filter.data))}
              onPress={() => press(filter)}
              style={styles.chip}
            />
            {filter.data && isChosen(filter) && (
              <>
                <View style={styles.bar} />
                {filter.data
                  .filter(({ key }) => selectedKey === undefined || key === selectedKey)
                  .map((chip) => (
                    <Chip
                      key={chip.key}
                      text={chip.label}
                      look={chip.key === selectedKey ? 'grey' : 'italic'}
                      isSelected={chip.key === selectedKey}
                      onPress={() => press(chip)}
                      style={styles.chip}
                    />
                  ))}
              </>
            )}
          </View>
        ))}
    </ScrollView>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexGrow: 0 },
    content: { alignItems: 'center', paddingHorizontal: 12 },
    entry: { flexDirection: 'row', alignItems: 'center' },
    chip: { height: 44 },
    bar: {
      width: hs(2),
      height: vs(24),
      marginHorizontal: hs(12),
      borderRadius: 1.5,
      backgroundColor: colors.dustyGrey,
    },
  });
