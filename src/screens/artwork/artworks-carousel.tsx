import { use, useDeferredValue } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { IsLeftBehind } from '@/components/basics/left-behind';
import { Loader } from '@/components/basics/loader/loader';
import { IsScreenShown } from '@/components/basics/text/screen-title';
import { ContentPageHeader } from '@/components/headers/header/content-page-header';
import { Pager, type PageSize } from '@/components/lists/pager/pager';
import type { Artwork } from '@/models/artwork';
import type { RouteParams } from '@/routes/route-params';
import { useParams } from '@/routes/use-params';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { ArtworkPage } from './artwork-page';
import { useFullScreen } from './media/use-full-screen';
import type { Neighbours } from './opened-artwork';
import { useCarousel } from './use-carousel';

/** Narrower than the default, as swipes beside it change the work. */
const WAY_BACK_WIDTH = 16;

/** Pages rendered in advance on each side. */
const READY = 2;

interface CarouselPageProps extends Neighbours {
  artwork: Artwork;
  opened: RouteParams['ArtworksCarousel'];
  isFullScreen: boolean;
}

/** Takes plain values, so that leaving the carousel doesn't render all its pages once more. */
function CarouselPage(props: CarouselPageProps) {
  const { artwork, opened, isFullScreen, index, last, current, goTo, goToWork } = props;
  const { hidePrice, data: _, ...params } = opened;
  return (
    <ArtworkPage
      opened={{ ...params, artwork, index, isPriceHidden: hidePrice }}
      isActive={index === current}
      neighbours={{ index, last, current, goTo, goToWork }}
      isFullScreen={isFullScreen}
    />
  );
}

/** A pager through the works of a list, with a full page for each. */
export function ArtworksCarousel() {
  const [styles] = useStyles(createStyles);
  const opened = useParams('ArtworksCarousel');
  const { works, index, goTo, goToWork, isLoading } = useCarousel(opened);
  const isFullScreen = useFullScreen(WAY_BACK_WIDTH);
  const isShown = use(IsScreenShown);

  const last = works.length - 1;
  // Renders the current page first. Its neighbours are deferred, so that they don't block a swipe.
  const ready = useDeferredValue(use(IsLeftBehind) ? 0 : READY, 0);
  const middle = useDeferredValue(index);
  // Their boxes aren't deferred: browsers stay with the box that a swipe has reached, even if it moves.
  const first = Math.max(0, index - READY);
  const live = works.slice(first, index + READY + 1);

  const renderPages = ({ width, height }: PageSize) => [
    // One empty box on each side stands for all further works.
    <View key="before" style={{ width: first * width }} />,
    ...live.map((artwork, place) => {
      const position = first + place;
      const isActive = position === index;
      return (
        <View
          key={`artwork${artwork.id}`}
          inert={!isActive}
          aria-hidden={!isActive}
          style={[styles.page, { width, height }]}
        >
          {Math.abs(position - middle) <= ready && (
            <IsScreenShown value={isShown && isActive}>
              <CarouselPage
                artwork={artwork}
                opened={opened}
                isFullScreen={isFullScreen}
                index={position}
                last={last}
                current={index}
                goTo={goTo}
                goToWork={goToWork}
              />
            </IsScreenShown>
          )}
        </View>
      );
    }),
    <View key="after" style={{ width: (last - first - live.length + 1) * width }} />,
  ];

  return (
    <View style={styles.screen}>
      <ContentPageHeader />
      <View style={styles.pages}>
        <Pager page={index} onPageChange={goTo} canSwipe={!isFullScreen} renderPages={renderPages} />
        {isLoading && index === last && (
          <View style={styles.loading}>
            <Loader />
          </View>
        )}
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    pages: { flex: 1 },
    // Keeps a strong swipe in browsers from skipping works. The types only cover native properties.
    page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
    loading: { ...StyleSheet.absoluteFill, backgroundColor: colors.disabled },
  });
