/*
 * Renders the words that belong to a work: the artist with a follow button, the title and
 * editions, then the description and an optional audio guide. `ArtistBlock` takes the follow state
 * from the store and hands presses to shared actions. `Description` keeps the state of the guide
 * itself, so closing the guide doesn't lose its player. Both get the work from outside and can be
 * placed separately, as a page that fills the screen shows the artist without the description.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openArtistPage } from '@/actions/open-artist-page';
import { canFollowArtist, followArtist } from '@/actions/own-lists/follow-artist';
import { FONTS } from '@/assets/fonts/families';
import { ExpandingDescription } from '@/components/basics/expanding-description';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AudioPlayer } from '@/components/media/audio-player/audio-player';
import { useIsFollowed } from '@/hooks/use-is-saved';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { TourWork } from '@/models/art-tour-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';
import { formatArtwork, getEditionsText } from '@/view-models/artwork';
import { getEducationPath } from '@/view-models/artwork-media';

import { openWork } from './tour-actions';

/** Who made the work, and what it is called. */
export function ArtistBlock({ work }: { work: TourWork }) {
  const userId = useAppSelector(({ userData }) => userData.id);
  // The follow state is looked up by the uploader's user id, while the name on screen comes from
  // `work.artist`.
  const isFollowed = useIsFollowed(work.uploader.user_id);
  // When this is empty, the line under the title is left out and the block gets shorter.
  const editions = getEditionsText(work);
  const { follow, following } = translate('buttons');
  return (
    <View style={styles.block}>
      <View style={styles.artistLine}>
        <PressableOpacity onPress={() => void openArtistPage(work)} style={styles.shrinking}>
          <Text numberOfLines={1} style={styles.artist}>
            {work.artist.display_name}
          </Text>
        </PressableOpacity>
        {canFollowArtist(work, userId) && (
          <PressableOpacity
            onPress={() => void followArtist(work, APP_CONTEXTS.ART_TOUR)}
            style={styles.follow}
          >
            <Text style={styles.followText}>{isFollowed ? following : follow}</Text>
          </PressableOpacity>
        )}
      </View>
      <PressableOpacity onPress={() => openWork(work, ANALYTICS_ORIGINS.ART_TOUR_DESCRIPTION)}>
        <Text style={styles.title}>{formatArtwork(work).title}</Text>
      </PressableOpacity>
      {editions && <Text style={styles.line}>{editions}</Text>}
    </View>
  );
}

/** The work's text, which is read aloud, and its recorded guide. */
export function Description({ work, isActive }: { work: TourWork; isActive: boolean }) {
  /** Undefined until it is first opened; then it stays mounted, to go on where it was closed. */
  const [isGuideOpen, setIsGuideOpen] = useState<boolean>();
  // The guide and its title come from the same `educationalData`, which can be missing; hence the
  // optional access to the title below.
  const { description, educationalData } = formatArtwork(work);
  // Without a path neither the button nor the player is rendered, whatever `isGuideOpen` says.
  const guide = getEducationPath(educationalData);
  // The button and the player depend on three states. Undefined shows the button alone, and no
  // player is created for a guide that nobody has asked for. True shows the open player without
  // the button. False shows the button again and keeps the closed player mounted. Testing the
  // player's condition for truth instead of `undefined` would unmount it on close and lose its
  // place.
  return (
    <View style={styles.block}>
      {guide && !isGuideOpen && (
        <PressableOpacity onPress={() => setIsGuideOpen(true)} style={styles.guide}>
          <Icon name="headphones" size={vs(18)} color={BASE_COLORS.whiteText} />
          <Text style={styles.followText}>{translate('buttons').audioGuide}</Text>
        </PressableOpacity>
      )}
      {guide && isGuideOpen !== undefined && (
        <AudioPlayer
          fileUrl={guide}
          fileName={educationalData?.title}
          isActive={isActive}
          isOpen={isGuideOpen}
          onClose={() => setIsGuideOpen(false)}
          isDarkTheme
        />
      )}
      <ExpandingDescription description={description} numberOfLines={4} isActive={isActive} isOnPicture />
    </View>
  );
}

/**
 * `block` aligns its children to the left, so `artistLine` would grow with a long name; `maxWidth`
 * stops it at the block's edge. `shrinking` then lets the name give way, cut to one line, while
 * the follow button keeps its width.
 */
const styles = StyleSheet.create({
  block: { gap: vs(6), alignItems: 'flex-start' },
  artistLine: { flexDirection: 'row', alignItems: 'center', gap: hs(10), maxWidth: '100%' },
  shrinking: { flexShrink: 1 },
  artist: { fontFamily: FONTS.bold, fontSize: vs(18), color: BASE_COLORS.whiteText },
  follow: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 16,
    borderColor: 'rgba(255, 255, 255, 0.5)',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  followText: { fontFamily: FONTS.medium, fontSize: 13, color: BASE_COLORS.whiteText },
  title: { fontFamily: FONTS.lightItalic, fontSize: vs(14), color: BASE_COLORS.whiteText },
  line: { fontFamily: FONTS.book, fontSize: vs(14), color: BASE_COLORS.whiteText },
  guide: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: BASE_COLORS.whiteText,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
