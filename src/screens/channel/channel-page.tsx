import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { ExpandingDescription } from '@/components/basics/expanding-description';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { ArtworkInfoPageCard } from '@/components/cards/artwork-card/artwork-info-page-card';
import { BackHeader } from '@/components/headers/header/back-header';
import { ContentPageHeader } from '@/components/headers/header/content-page-header';
import { LongList } from '@/components/lists/long-list';
import { useKeptPlace } from '@/components/lists/use-kept-place';
import { ArtActionButtons } from '@/components/menus/art-action-buttons/art-action-buttons';
import { UnauthBottomTab } from '@/components/pages/unauth-bottom-tab';
import { usePlayingCard } from '@/hooks/use-playing-card';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { Artwork } from '@/models/artwork';
import { keepFocusAbove } from '@/platform/focus';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import {
  COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT,
  getParamsForColumns,
  isIOS,
  MAX_CARD_WIDTH,
  MAX_SCREEN_WIDTH,
} from '@/theme/metrics';

import { ChannelHead } from './channel-head';
import type { ChannelPageState } from './use-channel-page';

const GAP = 20;

interface ChannelPageProps {
  page: ChannelPageState;
  /** Saves or adds the channel, or removes it again. */
  toggleSubscription: (origin?: string) => void;
  /** Between the picture and the row of actions. */
  buttons: ReactNode;
  /** Below the description. */
  keywords?: ReactNode;
  /** Below the works. */
  foot?: ReactNode;
}

/** The page of an artcast or a catalogue: what it is, what one can do with it, and all its works. */
export function ChannelPage({ page, toggleSubscription, buttons, keywords, foot }: ChannelPageProps) {
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  const { width } = useDebouncedWindowDimensions();
  const { currentIndex, viewabilityProps } = usePlayingCard();
  const { channel, view, context, origin = '', isLoaded, isSignedIn, isTransfer, setLeaveOrigin } = page;

  const isArtcast = channel.type === 'AC';
  const { artworks } = view;
  const { artcast, catalog } = translate('screensNames');
  const { numberOfColumns, columnWidth } = getParamsForColumns(width, MAX_CARD_WIDTH);
  const list = useKeptPlace<Artwork>(numberOfColumns);
  const place = {
    artworks,
    channel,
    isArtworkFromChannel: true,
    hidePriceCHParam: channel.hide_prices,
    isTransfer,
    from: isArtcast ? artcast : catalog,
    origin,
    setLeaveOrigin,
  };

  const head = (
    <View style={styles.head}>
      <ChannelHead channel={channel} view={view} setLeaveOrigin={setLeaveOrigin} />
      <View style={styles.column}>
        {buttons}
        {!page.isPreview && (
          <ArtActionButtons
            {...page.ownTools}
            channel={channel}
            channelAWs={artworks}
            context={context}
            isTransfer={isTransfer}
            isSubscribed={page.isSubscribed}
            toggleChannelSubscribe={view.isOwner ? undefined : toggleSubscription}
            isUserAuthorized={isSignedIn}
            setLeaveOrigin={setLeaveOrigin}
          />
        )}
        <ExpandingDescription key={channel.description} description={channel.description} />
      </View>
      {keywords}
    </View>
  );

  return (
    <View style={styles.page}>
      <StatusBar
        barStyle={isDarkTheme ? 'light-content' : 'dark-content'}
        backgroundColor={colors.background}
      />
      {isIOS ? <BackHeader /> : <ContentPageHeader />}
      <LongList
        ref={list}
        {...viewabilityProps}
        data={artworks}
        extraData={currentIndex}
        numColumns={numberOfColumns}
        keyExtractor={({ id }) => `artwork-${id}`}
        renderItem={({ item, index }) => (
          // Rows are recycled: without the key, an open menu would become that of another work.
          <View key={item.id} style={styles.cell}>
            <ArtworkInfoPageCard
              {...place}
              artwork={item}
              index={index}
              isCurrent={index === currentIndex}
              isUserAuthorized={isSignedIn}
              columnWidth={columnWidth}
            />
          </View>
        )}
        ListHeaderComponent={head}
        ListEmptyComponent={isLoaded ? <NoWorks /> : <Loader containerStyle={styles.loader} />}
        ListFooterComponent={<View style={styles.foot}>{foot}</View>}
        overrideProps={{ style: keepFocusAbove(COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT) }}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
      <UnauthBottomTab />
    </View>
  );
}

function NoWorks() {
  const [styles] = useStyles(createStyles);
  const { emptyTitle, emptySubtitle } = translate('titles');
  return (
    <View style={styles.empty}>
      <Text style={styles.emptyTitle}>{emptyTitle}</Text>
      <Text style={styles.emptySubtitle}>{emptySubtitle}</Text>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    // Every card has half a gap on each side; this adds the other half at the list's edges.
    list: { paddingHorizontal: GAP / 2, paddingBottom: COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT },
    cell: { paddingHorizontal: GAP / 2, paddingBottom: GAP },
    head: { gap: 20, marginHorizontal: -GAP / 2, marginBottom: 30 },
    column: {
      alignSelf: 'center',
      gap: 20,
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      paddingHorizontal: 20,
    },
    loader: { minHeight: 240 },
    foot: { marginHorizontal: -GAP / 2 },
    empty: { alignItems: 'center', gap: 8, paddingHorizontal: GAP, paddingVertical: 20 },
    emptyTitle: {
      fontFamily: FONTS.bold,
      fontSize: 20,
      textAlign: 'center',
      color: colors.title,
    },
    emptySubtitle: {
      fontFamily: FONTS.medium,
      fontSize: 18,
      textAlign: 'center',
      color: colors.subtitle,
    },
  });
