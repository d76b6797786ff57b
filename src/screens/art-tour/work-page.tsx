import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { openArtTourWithTag } from '@/actions/open-art-tour';
import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { SubmitButton } from '@/components/controls/submit-button';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { hs, isIOS, vs } from '@/theme/metrics';
import { formatArtwork } from '@/view-models/artwork';

import {
  BOTTOM_BAR_HEIGHT,
  BUTTON_SIZE,
  HEADER_HEIGHT,
  NOTICE_GAP,
  NOTICE_ROOM,
  SIDE,
  TAG_HEIGHT,
} from './layout';
import type { TourWork } from '@/models/art-tour-params';
import { playOnDisplay, TourActions } from './tour-actions';
import { TourHeader } from './tour-header';
import { TourMedia } from './tour-media';
import { TourNotice, useNotice } from './tour-notice';
import type { PageSize } from './tour-pager';
import { ArtistBlock, Description } from './tour-words';
import { useWorkVisit, type TourSession } from './use-tour-visits';

/** Held sideways, a work that fills the page is left alone after a while. */
const BARE_AFTER = 2000;
const DOUBLE_TAP = 200;
const TAGS_OF_UNTAGGED = ['VR', 'Motion', 'Abstract', 'Winter'];

interface WorkPageProps {
  work: TourWork;
  index: number;
  isCurrent: boolean;
  isInFocus: boolean;
  size: PageSize;
  isFill: boolean;
  onSwitchMode: () => void;
  tag?: string;
  title?: string;
  /** For the analytics of the view. */
  origin?: string;
  session: TourSession;
}

/** One tap switches after a moment; a second one at once, and only it. */
function useTaps(onSwitch: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    const isSecond = timer.current !== undefined;
    clearTimeout(timer.current);
    timer.current = undefined;
    if (isSecond) return onSwitch();
    timer.current = setTimeout(() => {
      timer.current = undefined;
      onSwitch();
    }, DOUBLE_TAP);
  };
}

function useIsBare(isAlone: boolean) {
  const [isBare, setIsBare] = useState(false);
  useEffect(() => {
    if (!isAlone) return;
    const timer = setTimeout(() => setIsBare(true), BARE_AFTER);
    return () => {
      clearTimeout(timer);
      setIsBare(false);
    };
  }, [isAlone]);
  return isBare;
}

export function WorkPage({
  work,
  index,
  isCurrent,
  isInFocus,
  size,
  isFill,
  onSwitchMode,
  tag,
  title,
  origin,
  session,
}: WorkPageProps) {
  const insets = useSafeAreaInsets();
  const isLandscape = size.width > size.height;
  const isBare = useIsBare(isCurrent && isLandscape && isFill);
  const isCovered = useIsSensitive(work.restricted);
  const onPlayed = useWorkVisit({ work, index, isCurrent, origin, session });
  const tap = useTaps(onSwitchMode);
  // For the finger only.
  const tappable = { role: 'none', accessible: false, tabIndex: -1, onPress: tap } as const;
  const view = formatArtwork(work);
  const isActive = isCurrent && isInFocus;
  const notice = useNotice(work);
  const hasPlayer = useAppSelector(({ videoPlayer }) => Boolean(videoPlayer.currentArtwork));

  const bottomBar = isLandscape ? 0 : BOTTOM_BAR_HEIGHT + insets.bottom;
  const place = { width: size.width, height: size.height - bottomBar };
  const media = (
    <Pressable {...tappable} style={styles.fill}>
      <TourMedia {...{ work, isCurrent, isInFocus, isCovered, isFill, place, onSwitchMode, onPlayed }} />
    </Pressable>
  );
  const header = <TourHeader work={work} tag={tag} title={title} isBare={isBare} />;
  const words = (
    <ScrollView
      {...{ dataSet: { scrolls: '' } }}
      style={styles.fill}
      contentContainerStyle={styles.scrolled}
      showsVerticalScrollIndicator={false}
    >
      <Pressable {...tappable} style={styles.words}>
        <ArtistBlock work={work} />
        <Description work={work} isActive={isActive} />
      </Pressable>
    </ScrollView>
  );

  const upright = { marginTop: insets.top + HEADER_HEIGHT };
  const sideways = { ...upright, marginLeft: insets.left + SIDE, marginRight: insets.right + SIDE };

  return (
    <View style={styles.page}>
      <View style={[styles.container, place, !isLandscape && styles.rounded]}>
        <Background work={work} />
        {/* In every mode at the same place of the tree, or the film would begin anew. */}
        <View style={isFill ? styles.fill : isLandscape ? [styles.row, sideways] : [styles.fill, upright]}>
          <View style={isFill || isLandscape ? styles.fill : styles.film}>{media}</View>
          {!isFill && words}
          {!isFill && !isLandscape && <Tags work={work} isAboveNotice={Boolean(notice)} />}
        </View>
        {isFill && !isBare && (
          <View
            style={[
              styles.info,
              { paddingLeft: insets.left },
              isLandscape && { paddingBottom: insets.bottom + (notice ? NOTICE_ROOM : 0) },
            ]}
          >
            <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.65)']} style={styles.shade} />
            <Pressable {...tappable} style={styles.infoWords}>
              <ArtistBlock work={work} />
            </Pressable>
            {!isLandscape && <Tags work={work} isAboveNotice={Boolean(notice)} />}
          </View>
        )}
        <View
          style={[
            styles.actions,
            { right: insets.right + SIDE, bottom: isLandscape ? insets.bottom + vs(10) : vs(14) },
          ]}
        >
          <TourActions work={work} isBare={isBare} isLandscape={isLandscape} />
        </View>
        <SensitiveContent source={view.image} contentRestricted={work.restricted} />
        {isFill && !isBare && (
          <LinearGradient colors={['rgba(0, 0, 0, 0.55)', 'transparent']} style={styles.topShade} />
        )}
        <View style={styles.header}>{header}</View>
        {notice && !isBare && (
          <View
            style={[
              styles.notice,
              {
                left: insets.left + hs(10),
                right: insets.right + BUTTON_SIZE + SIDE + hs(10),
                bottom: isLandscape ? insets.bottom : NOTICE_GAP,
              },
            ]}
          >
            <TourNotice text={notice} />
          </View>
        )}
      </View>
      {!isLandscape && (
        <View style={[styles.bottomBar, hasPlayer && styles.besidePlayer]}>
          <SubmitButton
            title={translate('buttons').sendToScreen}
            icon="send-to-screen"
            iconSize={vs(26)}
            onPress={() => playOnDisplay(work)}
            style={hasPlayer ? styles.shortPlayButton : styles.playButton}
            titleStyle={styles.playText}
          />
        </View>
      )}
    </View>
  );
}

/** The work itself, out of focus. */
function Background({ work }: { work: TourWork }) {
  const { image, hasCover } = formatArtwork(work);
  return (
    <View style={styles.background}>
      <RotatableImage
        source={image}
        displayGuidelines={work.display_guidelines}
        disableRotation={hasCover}
        contentFit="cover"
        blurRadius={isIOS ? 0 : 30}
        style={styles.picture}
      />
      {isIOS ? (
        <BlurView tint="dark" intensity={90} style={StyleSheet.absoluteFill} />
      ) : (
        <View style={styles.veil} />
      )}
    </View>
  );
}

function Tags({ work, isAboveNotice }: { work: TourWork; isAboveNotice: boolean }) {
  const tags = work.tags?.map(({ text }) => text) ?? TAGS_OF_UNTAGGED;
  if (!tags.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.tags, isAboveNotice && styles.tagsAboveNotice]}
      contentContainerStyle={styles.tagRow}
    >
      {tags.map((text, position) => (
        <PressableOpacity key={`${position}`} onPress={() => openArtTourWithTag(text)} style={styles.tag}>
          <Text style={styles.tagText}>#{text}</Text>
        </PressableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BASE_COLORS.black },
  container: { overflow: 'hidden' },
  rounded: { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  fill: { flex: 1 },
  background: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  topShade: { position: 'absolute', top: 0, left: 0, right: 0, height: vs(130), pointerEvents: 'none' },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  film: { width: '100%', aspectRatio: 16 / 9, overflow: 'hidden' },
  row: { flex: 1, flexDirection: 'row', gap: 20, marginBottom: vs(10) },
  scrolled: { flexGrow: 1 },
  words: {
    flexGrow: 1,
    gap: vs(20),
    paddingTop: vs(24),
    paddingBottom: vs(24),
    paddingLeft: SIDE,
    paddingRight: hs(90),
  },
  info: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
  // White words on a white work would be lost.
  shade: { position: 'absolute', top: -vs(60), left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  infoWords: { paddingLeft: SIDE, paddingRight: 3 * SIDE + BUTTON_SIZE, paddingBottom: vs(12) },
  actions: { position: 'absolute' },
  tags: { flexGrow: 0, height: TAG_HEIGHT, marginBottom: vs(15), marginRight: hs(90) },
  tagsAboveNotice: { marginBottom: NOTICE_ROOM + vs(12) },
  tagRow: { gap: vs(10), paddingLeft: SIDE },
  tag: {
    height: TAG_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: hs(16),
    borderRadius: TAG_HEIGHT / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  tagText: { fontFamily: 'CentraNo2-Medium', fontSize: 14, color: BASE_COLORS.whiteText },
  notice: { position: 'absolute' },
  bottomBar: { height: BOTTOM_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  playButton: { width: hs(334) },
  // The player of the app covers the right half.
  besidePlayer: { alignItems: 'flex-start', paddingLeft: SIDE / 2 },
  shortPlayButton: { width: hs(190), paddingHorizontal: 0 },
  playText: { textTransform: 'none' },
});
