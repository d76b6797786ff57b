import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader } from '@/components/basics/loader/loader';
import { ArtTourHints } from '@/components/cards/art-tour-hints';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { logChangeArtTourMode } from '@/messaging/analytics/art-tour-events';
import { ART_TOUR_MODES } from '@/messaging/analytics/names';
import { isTagsFooter } from '@/models/art-tour-params';
import { rotateWithDevice } from '@/platform/orientation';
import { announce } from '@/platform/screen-reader';
import { useParams } from '@/routes/use-params';
import { BASE_COLORS } from '@/theme/colors';

import { BackButton } from './back-button';
import { SIDE } from './layout';
import { supplyFor } from './supply-for';
import { TagsListFooter } from './tags-list-footer';
import { Tour } from './tour';
import { TourPager } from './tour-pager';
import { useTellChannel } from './use-tell-channel';
import { useTellMode } from './use-tell-mode';
import { useTourSession } from './use-tour-visits';
import { WorkPage } from './work-page';

interface Place {
  index: number;
  /** The page shown before this one. */
  before?: number;
}

/** A full-screen pager through works, which loads more as people swipe on. */
export function ArtTour() {
  const params = useParams('ArtTour');
  const [tour] = useState(() => new Tour(supplyFor(params)));
  const { pages, hasEnded, hasFailed } = useSyncExternalStore(tour.subscribe, tour.getState);
  const [{ index, before }, setPlace] = useState<Place>({ index: params.index ?? 0 });
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  const session = useTourSession(params.origin);

  // Each tour keeps its mode, also while another one lies above it.
  const [isFill, setIsFill] = useState(Boolean(params.forceFullscreen));
  const switchMode = () => {
    const { FILL, FIT } = ART_TOUR_MODES;
    logChangeArtTourMode(isFill ? FILL : FIT, isFill ? FIT : FILL);
    setIsFill(!isFill);
  };
  useTellMode(isFill);

  const shown = hasEnded ? Math.min(index, pages.length - 1) : index;
  const work = pages[shown] && !isTagsFooter(pages[shown]) ? pages[shown] : undefined;
  const isCovered = useIsSensitive(work?.restricted);

  const arrive = useEffectEvent(() => {
    void tour.see(index);
    if (before === undefined) return;
    session.countPage();
    // Screen readers on phones move to the new page by themselves.
    if (Platform.OS === 'web' && work?.title) announce(work.title);
  });
  useEffect(() => arrive(), [index]);
  useTellChannel(work?.channel);
  // The tour rotates with the device; other screens may not. With `useFocusEffect`, a tour that opens another would lock
  // the screen after the other has unlocked it.
  useEffect(() => (isFocused ? rotateWithDevice() : undefined), [isFocused]);

  // The pager can report a page twice before the next render.
  const goTo = (next: number) =>
    setPlace((place) => (place.index === next ? place : { index: next, before: place.index }));

  const wait = hasFailed ? (
    <ScreenLoadFailure onRetry={() => void tour.see(index)} />
  ) : (
    <View style={[styles.screen, styles.waiting]}>
      <BackButton style={[styles.back, { top: top + SIDE }]} />
      <Loader loaderColor={BASE_COLORS.whiteText} />
    </View>
  );
  // The pager mounts at the chosen page, which has to be loaded by then.
  const canOpen = hasEnded || index < pages.length;
  const [isOpen, setIsOpen] = useState(canOpen);
  if (canOpen && !isOpen) setIsOpen(true);
  if (!isOpen) return wait;
  if (!pages.length) return <TagsListFooter isActive />;

  const originOf = (position: number) =>
    before === undefined ? params.origin : position > before ? 'Next' : 'Previous';
  return (
    <View style={styles.screen}>
      {/* Still mounted below the page that it opens. */}
      {isFocused && <StatusBar style="light" animated />}
      <TourPager
        // The last page shows the loading state, until the next work replaces it.
        pages={hasEnded ? pages : [...pages, undefined]}
        index={shown}
        onIndexChange={goTo}
        renderPage={(page, position, size) =>
          !page ? (
            wait
          ) : isTagsFooter(page) ? (
            <TagsListFooter isActive={position === shown && isFocused} />
          ) : (
            <WorkPage
              work={page}
              index={position}
              isCurrent={position === shown}
              isInFocus={isFocused}
              size={size}
              isFill={isFill}
              onSwitchMode={switchMode}
              tag={params.tag}
              title={params.title}
              origin={originOf(position)}
              session={session}
            />
          )
        }
      />
      {pages.length > 1 && <ArtTourHints withZoomHint={Boolean(work) && !isCovered} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  waiting: { justifyContent: 'center' },
  back: { position: 'absolute', left: SIDE / 2 },
});
