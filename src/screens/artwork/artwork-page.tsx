/*
 * Builds the whole scrolling page of a work, both for the single-work screen and for each page of
 * the carousel. `useArtwork` supplies the work and its offers, and most sections below the media
 * are given that same `artwork`. `useArtworkVisit` returns `setLeaveOrigin`, which is handed down
 * so that a section can record how the person leaves. `isActive` runs through the hooks and many
 * of the children, as a carousel keeps neighbouring pages mounted. Full screen stops the scrolling
 * and hides all but the media.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';

import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { ExpandingDescription } from '@/components/basics/expanding-description';
import { SimilarContent } from '@/components/cards/similar-content/similar-content';
import { Keywords } from '@/components/controls/keywords/keywords';
import { SubmitButton } from '@/components/controls/submit-button';
import { AudioPlayer } from '@/components/media/audio-player/audio-player';
import { ArtActionButtons } from '@/components/menus/art-action-buttons/art-action-buttons';
import { UnauthBottomTab } from '@/components/pages/unauth-bottom-tab';
import { usePlace } from '@/hooks/use-place';
import { CASTING_ORIGINS, LEAVE_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import { keepFocusAbove } from '@/platform/focus';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT, MAX_SCREEN_WIDTH } from '@/theme/metrics';
import { getRelatedTags } from '@/view-models/artwork';
import { getEducationPath } from '@/view-models/artwork-media';

import { ArtworkFacts } from './artwork-facts';
import { CertificateButton } from './certificate/certificate-button';
import { ArtworkMedia } from './media/artwork-media';
import { AwNFTDetails } from './nft/nft-details';
import { ArtworkOffers } from './offers/artwork-offers';
import { isShared, type Neighbours, type OpenedArtwork } from './opened-artwork';
import { getOwnActions } from './own-actions';
import { useArtwork } from './use-artwork';
import { useArtworkVisit } from './use-artwork-visit';
import { useScrollToOpened } from './use-scroll-to-opened';

interface ArtworkPageProps {
  opened: OpenedArtwork;
  /** The current page, where several are side by side. */
  isActive?: boolean;
  /**
   * Given by the carousel alone. Without it, a press on another work of the same channel goes
   * nowhere from here.
   */
  neighbours?: Neighbours;
  /**
   * The carousel passes the same value to all its pages, so the media combines it with `isActive`
   * and only the current page shows its work in full screen.
   */
  isFullScreen: boolean;
}

/** The full page of one work. */
export function ArtworkPage({ opened, isActive = true, neighbours, isFullScreen }: ArtworkPageProps) {
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  const userId = useAppSelector(({ userData }) => userData.id);
  // A missing or zero id counts as a guest.
  const isUserAuthorized = Boolean(userId);
  // Belongs to this page alone, so in a carousel, opening the audio guide of one work leaves the
  // guides of its neighbours closed.
  const [isGuideOpen, setIsGuideOpen] = useState(false);
  // Tells whether this screen is in front, which `isActive` can't: a carousel page stays current
  // while another screen covers it. The audio player needs both to be true, and is told to be
  // inactive, not unmounted, when one of them fails.
  const isFocused = useIsFocused();
  // Everything below reads the work from here and not from `opened.artwork`. Both `reload` and
  // `retry` go to the offers section.
  const { artwork, offers, areOffersCertain, reload, retry } = useArtwork(opened, isActive);
  const setLeaveOrigin = useArtworkVisit(opened, isActive);
  const { here, close } = usePlace(isActive);

  const { channel, context, isArtworkFromChannel, artworks } = opened;
  const guide = getEducationPath(artwork.educational_file);
  // Serves the action button and the player's own close button alike, so the two can't disagree
  // about whether the guide is open.
  const toggleGuide = () => setIsGuideOpen(!isGuideOpen);
  // `list` has to sit on the ScrollView and `openedGuide` on the view around the player, as the
  // hook works with these two elements.
  const { list, opened: openedGuide } = useScrollToOpened(isGuideOpen);
  const tags = getRelatedTags(artwork);
  // Stays undefined unless the work was opened from a channel, even if `opened` carries a list of
  // artworks. This also turns `openFromChannel` into a no-op.
  const channelArtworks = isArtworkFromChannel ? artworks : undefined;
  const isFromLink = isShared(opened);
  // Similar works need tags or a channel list to go by, and are left out for guests, for shared
  // links and for pages that aren't current. The comparison `> 0` matters: a bare `tags.length` of
  // 0 could end up as a child of the View, and React Native doesn't allow text or numbers outside
  // a Text.
  const hasSimilar = (tags.length > 0 || channelArtworks) && !isFromLink && isActive && isUserAuthorized;

  const playOnScreen = () => {
    if (!isUserAuthorized) return showNeedToLoginAlert();
    // The work is copied with the id of its channel added as `chID`, which is undefined if there
    // is no channel. The original `artwork` stays as it is.
    NavigationService.navigate('PlayOn', {
      data: { ...artwork, chID: channel?.id },
      channel,
      origin: CASTING_ORIGINS.ARTWORK,
      context: PLAY_ON_MODAL_CONTEXTS.ARTWORK,
    });
  };
  // `index` counts within the channel's list, which needn't match the carousel's, so the jump goes
  // by id. An index beyond the list and a press on the work already shown are ignored; otherwise
  // the leave origin would be set without a move.
  const openFromChannel = (index: number) => {
    const chosen = channelArtworks?.[index];
    if (!neighbours || !chosen || chosen.id === artwork.id) return;
    // Set before the move, so that the origin is in place by the time this page stops being the
    // current one.
    setLeaveOrigin(LEAVE_ORIGINS.CURATED_ARTWORK);
    neighbours.goToWork(chosen.id);
  };

  return (
    <View style={styles.page}>
      <StatusBar
        barStyle={isDarkTheme ? 'light-content' : 'dark-content'}
        backgroundColor={colors.background}
      />
      <ScrollView
        ref={list}
        scrollEnabled={!isFullScreen}
        keyboardShouldPersistTaps="handled"
        style={keepFocusAbove(COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT)}
        contentContainerStyle={isFullScreen && styles.fullScreen}
      >
        <ArtworkMedia
          artwork={artwork}
          channel={channel}
          isActive={isActive}
          neighbours={neighbours}
          isFullScreen={isFullScreen && isActive}
          isUserAuthorized={isUserAuthorized}
        />
        {/* Hidden below a full-screen work, not unmounted, so that it keeps its state. */}
        <View style={[styles.rest, isFullScreen && styles.hidden]}>
          <ArtworkFacts
            artwork={artwork}
            opened={opened}
            isUserAuthorized={isUserAuthorized}
            setLeaveOrigin={setLeaveOrigin}
          />
          <View style={styles.column}>
            <SubmitButton
              title={translate('buttons').sendToScreen}
              icon="send-to-screen"
              iconSize={22}
              onPress={playOnScreen}
              style={styles.playOn}
              titleStyle={styles.playOnText}
            />
            <CertificateButton
              data={artwork}
              isFromVault={context === APP_CONTEXTS.MY_AREA.MY_AREA_VAULT}
              isActive={isActive}
            />
            <ArtworkOffers
              offers={offers}
              isCertain={areOffersCertain}
              retry={retry}
              isUserAuthorized={isUserAuthorized}
              artwork={artwork}
              opened={opened}
              setLeaveOrigin={setLeaveOrigin}
              reload={reload}
              here={here}
            />
          </View>
          <ArtActionButtons
            artwork={artwork}
            channel={channel}
            context={context}
            isTransfer={isFromLink}
            isUserAuthorized={isUserAuthorized}
            {...getOwnActions(artwork, { context, userId, setLeaveOrigin, close })}
            isAudioPlayerActive={isGuideOpen}
            toggleAudioPlayer={toggleGuide}
            setLeaveOrigin={setLeaveOrigin}
          />
          <View style={styles.column}>
            {guide && isGuideOpen && (
              <View ref={openedGuide}>
                <AudioPlayer
                  fileUrl={guide}
                  fileName={artwork.educational_file?.title}
                  isActive={isActive && isFocused}
                  onClose={toggleGuide}
                />
              </View>
            )}
            <ExpandingDescription
              key={artwork.description?.length}
              description={artwork.description}
              isActive={isActive}
            />
          </View>
          {!isFromLink && <Keywords data={tags} isUserAuthorized={isUserAuthorized} />}
          {artwork.entity_type === 'nft' && artwork.nft_data && (
            <View style={styles.column}>
              <AwNFTDetails data={artwork} />
            </View>
          )}
          {hasSimilar && (
            <SimilarContent
              artworkData={artwork}
              channelData={channel}
              artworksFromChannel={channelArtworks}
              context={context}
              setLeaveOrigin={setLeaveOrigin}
              onArtworkFromSameChannelPress={openFromChannel}
            />
          )}
        </View>
      </ScrollView>
      {!isFullScreen && <UnauthBottomTab />}
    </View>
  );
}

/**
 * `fullScreen` ties the scroll content to the height of the list, giving the media the whole area.
 * `column` centres its content and limits the width on large screens; sections placed outside a
 * `column`, such as the media, keywords and similar works, get no such limit from this page.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    fullScreen: { flex: 1 },
    rest: { gap: 20, paddingTop: 16, paddingBottom: 100 },
    hidden: { display: 'none' },
    column: {
      alignSelf: 'center',
      gap: 10,
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      paddingHorizontal: 20,
    },
    playOn: { height: 44, borderRadius: 6 },
    playOnText: { fontSize: 16, textTransform: 'none' },
  });
