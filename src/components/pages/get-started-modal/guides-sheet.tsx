import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pager } from '@/components/lists/pager/pager';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import type { Guide } from './guides';
import { ModalCarouselSlide } from './modal-carousel-slide';
import { PagedSheet } from './paged-sheet';

/** How long swipes between the pages are ignored after a web page has scrolled, in milliseconds. */
const SWIPE_LOCK = 300;

/** How many pages on either side of the current one are loaded. */
const NEIGHBOURS = 2;

interface GuidesSheetProps {
  isOpen: boolean;
  pages: Guide[];
  page: number;
  onPageChange: (page: number) => void;
  onClose: () => void;
}

/** The guides, one on each page. */
export function GuidesSheet({ isOpen, pages, page, onPageChange, onClose }: GuidesSheetProps) {
  const { width } = useDebouncedWindowDimensions();
  const isPlayedElsewhere = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  const [canSwipe, setCanSwipe] = useState(true);
  const lock = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isLast = page >= pages.length - 1;

  useEffect(() => () => clearTimeout(lock.current), []);

  const lockSwiping = () => {
    clearTimeout(lock.current);
    lock.current = setTimeout(() => setCanSwipe(true), SWIPE_LOCK);
    setCanSwipe(false);
  };

  return (
    <PagedSheet
      isOpen={isOpen}
      page={page}
      pageCount={pages.length}
      onPrevious={() => onPageChange(page - 1)}
      nextText={isLast ? translate('buttons').close : translate('getStartedModal').next}
      onNext={() => (isLast ? onClose() : onPageChange(page + 1))}
      onClose={onClose}
      isFullHeight
    >
      <View style={styles.pages}>
        <Pager
          page={page}
          onPageChange={onPageChange}
          canSwipe={canSwipe}
          renderPages={(size) =>
            pages.map((guide, index) =>
              Math.abs(index - page) > NEIGHBOURS ? (
                <View key={index} style={{ width: size.width }} />
              ) : (
                <ModalCarouselSlide
                  key={index}
                  data={guide}
                  width={size.width}
                  active={index === page}
                  isPaused={index !== page || isPlayedElsewhere}
                  fit={width > MAX_SCREEN_WIDTH ? 'contain' : 'cover'}
                  onWebViewScroll={lockSwiping}
                />
              ),
            )
          }
        />
      </View>
    </PagedSheet>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
