import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Film } from '@/components/basics/film';
import { isStrayTap } from '@/components/basics/pressable-opacity/stray-tap';
import type { LandingPage } from '@/models/landing-tour';
import { useReducedMotion } from '@/platform/reduced-motion';
import { translate } from '@/strings/translate';

import type { PageSize } from './pager';

interface TourPageProps {
  page: LandingPage;
  size: PageSize;
  /** In front: the only page that keyboards and screen readers can reach. */
  isCurrent: boolean;
  isPaused?: boolean;
  fit: 'contain' | 'cover';
  loop: boolean;
  /** Called when a film starts to move, or fails to load. */
  onStart?: () => void;
  onPrevious: () => void;
  onNext: () => void;
}

/** While pages slide, the left half of the next one passes below a finger that taps twice: it would lead back. */
const HALVES = { previous: {}, next: {} };

/** A picture or a film that fills the page; a tap on its left or right half leads to the previous or next page. */
export function TourPage({
  page,
  size,
  isCurrent,
  isPaused = !isCurrent,
  fit,
  loop,
  onStart,
  onPrevious,
  onNext,
}: TourPageProps) {
  const isCalm = useReducedMotion();
  const { previousPage, nextPage } = translate('controls');
  return (
    <View aria-hidden={!isCurrent} style={[styles.page, { width: size.width, height: size.height }]}>
      {page.isVideo ? (
        <Film
          uri={page.url}
          retries={5}
          muted
          loop={loop}
          paused={isPaused || isCalm}
          fit={fit}
          // With reduced motion, the film stays at its first frame.
          onLoad={isCalm ? onStart : undefined}
          onProgress={onStart && ((seconds) => seconds > 0 && onStart())}
          onError={onStart}
          onEnd={onNext}
          style={styles.picture}
        />
      ) : (
        <Image
          source={{ uri: page.url }}
          accessibilityIgnoresInvertColors
          resizeMode={fit}
          style={styles.picture}
        />
      )}
      <Pressable
        role="button"
        aria-label={previousPage}
        tabIndex={isCurrent ? 0 : -1}
        onPress={(event) => isStrayTap(event, HALVES.previous) || onPrevious()}
        style={styles.half}
      />
      <Pressable
        role="button"
        aria-label={nextPage}
        tabIndex={isCurrent ? 0 : -1}
        onPress={(event) => isStrayTap(event, HALVES.next) || onNext()}
        style={styles.half}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row' },
  picture: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  half: { flex: 1 },
});
