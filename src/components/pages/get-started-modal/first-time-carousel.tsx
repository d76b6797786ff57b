/*
 * Leads through the slides one at a time, by swiping or by the sheet's buttons, and logs each
 * move. Both ways meet in `showPage`, which changes the page, while every way out goes through
 * `leave`, which lets only the first one pass. The page is local state and starts at 0 on each
 * mount; the furthest slide lives in the caller's ref and so outlasts the mount.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { Pager } from '@/components/lists/pager/pager';
import { logActOnGetStarted } from '@/messaging/analytics/account-events';
import { MODAL_ACTIONS } from '@/messaging/analytics/names';
import type { GetStartedSlide } from '@/store/get-started-modal';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIconName } from '@/theme/icon-names';
import { vs } from '@/theme/metrics';

import { PagedSheet } from './paged-sheet';

/**
 * Shows the icon in its circle when `iconName` is a known icon, and the picture otherwise, so a
 * slide with an unknown icon name falls back to `imageURL`.
 */
function Slide({ slide, width }: { slide: GetStartedSlide; width: number }) {
  const [styles, , colors] = useStyles(createStyles);
  const { iconName, iconColor, circleBackground, imageURL, title, text } = slide;
  return (
    <View style={[styles.slide, { width }]}>
      {isIconName(iconName) ? (
        <View style={[styles.circle, { backgroundColor: circleBackground }]}>
          <Icon name={iconName} size={vs(84)} color={iconColor ?? colors.title} />
        </View>
      ) : (
        <Picture source={imageURL} contentFit="contain" style={styles.picture} />
      )}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

export interface FirstTimeCarouselProps {
  slides: GetStartedSlide[];
  /** The furthest slide reached since the app started. */
  furthestRef: React.RefObject<number>;
  onClose: () => void;
  /** Called by the button on the last slide. */
  onFinish: () => void;
  /** Set if something follows the last slide. */
  onPullPastEnd?: () => void;
}

/** The introduction for new people; mounted anew each time it opens. */
export function FirstTimeCarousel({
  slides,
  furthestRef,
  onClose,
  onFinish,
  onPullPastEnd,
}: FirstTimeCarouselProps) {
  const [page, setPage] = useState(0);
  // A ref, because it changes at once: a second report that arrives before the next render already
  // finds it true.
  const isClosed = useRef(false);
  const texts = translate('getStartedModal');

  // Pages count from 0 here and from 1 in the log. With four slides, the third being the furthest
  // reached, going back to the second logs position 2 and progress 75.
  const log = (action: string, position: number) =>
    logActOnGetStarted({
      action,
      position: position + 1,
      progress: ((furthestRef.current + 1) / slides.length) * 100,
    });

  // The ref is raised before logging, so that the progress includes the slide being entered. Going
  // back leaves it as it was. `page` still holds the slide being left, which tells the direction.
  const showPage = (next: number) => {
    furthestRef.current = Math.max(furthestRef.current, next);
    log(next < page ? MODAL_ACTIONS.PREVIOUS : MODAL_ACTIONS.NEXT, next);
    setPage(next);
  };

  // One pull past the end is reported many times: only the first may close it, so that what opens next stays.
  const leave = (tell: () => void) => {
    if (isClosed.current) return;
    isClosed.current = true;
    log(MODAL_ACTIONS.CLOSE, page);
    tell();
  };

  // On the last slide the button calls `onFinish` even when something follows and it therefore
  // reads "next"; `onPullPastEnd` is for the pull alone.
  const isLast = page === slides.length - 1;
  return (
    <PagedSheet
      page={page}
      pageCount={slides.length}
      onPrevious={() => showPage(page - 1)}
      nextText={isLast && !onPullPastEnd ? texts.done : texts.next}
      onNext={() => (isLast ? leave(onFinish) : showPage(page + 1))}
      onClose={() => leave(onClose)}
    >
      <Pager
        page={page}
        onPageChange={showPage}
        onPullPastEnd={onPullPastEnd && (() => leave(onPullPastEnd))}
        renderPages={({ width }) =>
          slides.map((slide, index) => <Slide key={index} slide={slide} width={width} />)
        }
        style={styles.pager}
      />
    </PagedSheet>
  );
}

/**
 * For the pager only. `Slide` has a local `styles` of its own, made from the theme, which hides
 * this one.
 */
const styles = StyleSheet.create({ pager: { flexGrow: 0 } });

/**
 * The circle's radius is half its side, 90 of 180; change them together to keep it round.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    slide: { alignItems: 'center', paddingVertical: 16, paddingHorizontal: 28 },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(180),
      height: vs(180),
      borderRadius: vs(90),
    },
    picture: { width: '100%', aspectRatio: 1.81 },
    title: {
      marginTop: vs(28),
      textAlign: 'center',
      fontFamily: FONTS.extrabold,
      fontSize: vs(26),
      lineHeight: vs(32),
      color: colors.title,
    },
    text: {
      marginTop: 10,
      textAlign: 'center',
      fontFamily: FONTS.book,
      fontSize: vs(17),
      lineHeight: vs(24),
      color: colors.text,
    },
  });
