import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toggleSavedArtwork } from '@/actions/own-lists/save-artwork';
import { toggleArtcastSubscription } from '@/actions/own-lists/toggle-artcast-subscription';
import { toggleCatalogSubscription } from '@/actions/own-lists/toggle-catalog-subscription';
import { shareArtwork } from '@/actions/share';
import { AnimatedFavoriteIcon } from '@/components/basics/animated-favorite-icon';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { AddToModal } from '@/components/menus/add-to-modal';
import { AWsAddToPlaylistModal } from '@/components/menus/add-to-playlist/add-to-playlist-modal';
import { AWPopup } from '@/components/menus/artwork-popup/artwork-popup';
import { useIsAdded, useIsSaved } from '@/hooks/use-is-saved';
import { logAddToPlaylist, logShare } from '@/messaging/analytics/content-events';
import {
  ANALYTICS_ORIGINS,
  CASTING_ORIGINS,
  ENTITIES,
  PLAYLIST_ORIGINS,
  SHARE_ORIGINS,
  WISHLIST_ORIGINS,
} from '@/messaging/analytics/names';
import type { TourWork } from '@/models/art-tour-params';
import { PLAY_ON_MODAL_CONTEXTS, type PlayOnAction } from '@/models/play-on-contexts';
import { deviceType } from '@/platform/device';
import { lockToPortrait, unlockOrientation } from '@/platform/orientation';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { vs } from '@/theme/metrics';
import { formatArtwork } from '@/view-models/artwork';

import { Fading } from './fading';
import { BUTTON_SIZE, SHADOW } from './layout';
import { QueuedPicture } from './queued-picture';

/** Opens the list of displays to choose from. */
export const playOnDisplay = (work: TourWork, action: PlayOnAction = 'PLAY_ON') =>
  NavigationService.push('PlayOn', {
    context: PLAY_ON_MODAL_CONTEXTS.ART_TOUR,
    data: { ...work, chID: work.channel?.id },
    channel: work.channel,
    origin: CASTING_ORIGINS.ART_TOUR,
    action,
  });

export const openWork = (work: TourWork, origin?: string) =>
  NavigationService.push('Artwork', { data: work, channel: work.channel, origin, closeButton: true });

/** Locks phones to portrait while the work's menu is open: it has no landscape layout. */
function useUprightPhone(isMenuOpen: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isMenuOpen || deviceType !== 'Handset') return;
    lockToPortrait();
    // Not if the menu led to another screen, which stays in portrait.
    return () => void (navigation.isFocused() && unlockOrientation());
  }, [isMenuOpen, navigation]);
}

interface TourActionsProps {
  work: TourWork;
  isBare: boolean;
  isLandscape: boolean;
}

/** The buttons for the work, at the right edge of its page. */
export function TourActions({ work, isBare, isLandscape }: TourActionsProps) {
  const { channel } = work;
  const isSaved = useIsSaved(work.id);
  const isSubscribed = useIsAdded(channel?.id ?? -1);
  const userId = useAppSelector(({ userData }) => userData.id);
  const hasQueue = useAppSelector(({ videoPlayer }) => Boolean(videoPlayer.currentArtwork));
  const [dialog, setDialog] = useState<'add' | 'playlist' | 'menu'>();
  const [isQueued, setIsQueued] = useState(false);
  const texts = translate('actionButtons');
  const close = () => setDialog(undefined);
  useUprightPhone(dialog === 'menu');

  const share = () => {
    logShare(SHARE_ORIGINS.ART_TOUR, ENTITIES.ARTWORK, work);
    void shareArtwork(work, channel, userId);
  };
  const addToPlaylist = () => {
    logAddToPlaylist(PLAYLIST_ORIGINS.ART_TOUR, ENTITIES.ARTWORK, channel, [work]);
    setDialog('playlist');
  };
  const addToQueue = () => {
    const { artworks } = store.getState().videoPlayer.playlist;
    if (!artworks.some(({ id }) => id === work.id)) setIsQueued(true);
    playOnDisplay(work, 'ADD_TO_QUEUE');
  };
  const isArtcast = channel?.type === 'AC';
  const toggleChannel = (origin: string) =>
    void (isArtcast
      ? toggleArtcastSubscription(channel, { origin })
      : channel && toggleCatalogSubscription(channel));

  const button = (icon: IconName, label: string, onPress: () => void) => (
    <PressableOpacity aria-label={label} hitSlop={6} onPress={onPress}>
      <Icon name={icon} size={vs(28)} color={BASE_COLORS.whiteText} style={SHADOW} />
    </PressableOpacity>
  );

  return (
    <>
      <View style={styles.column}>
        <Fading isGone={isBare}>
          <PressableOpacity aria-label={texts.goToAWInfo} onPress={() => openWork(work)} style={styles.info}>
            <Picture source={formatArtwork(work).image} contentFit="cover" style={styles.picture} />
          </PressableOpacity>
        </Fading>
        <PressableOpacity
          aria-label={isSaved ? texts.removeFromFavorites : texts.saveArtwork}
          aria-pressed={isSaved}
          hitSlop={6}
          onPress={() => void toggleSavedArtwork(work, WISHLIST_ORIGINS.ART_TOUR_CTA)}
        >
          <AnimatedFavoriteIcon isFavorite={isSaved} iconStyle={SHADOW} />
        </PressableOpacity>
        {hasQueue && button('send-to-screen', translate('buttons').sendToScreen, () => playOnDisplay(work))}
        {button('share', texts.share, share)}
        {button('plus-circle', translate('titles').addTo, () => setDialog('add'))}
        {!isLandscape && button('more-horizontal', translate('controls').more, () => setDialog('menu'))}
      </View>
      <AddToModal
        isOpen={dialog === 'add'}
        onClose={close}
        type={isArtcast ? ENTITIES.ARTCAST : ENTITIES.ARTWORK}
        isSubscribed={isSubscribed}
        onAddToPlaylist={addToPlaylist}
        onAddToQueue={addToQueue}
        toggleChannelSubscribe={channel && channel.creator?.user_id !== userId ? toggleChannel : undefined}
        onPlayOnScreen={() => playOnDisplay(work)}
      />
      <AWsAddToPlaylistModal isOpen={dialog === 'playlist'} onClose={close} artworks={[work]} />
      <AWPopup
        isOpen={dialog === 'menu'}
        onClose={close}
        awInfo={work}
        chInfo={channel}
        origin={ANALYTICS_ORIGINS.ART_TOUR_MORE}
        // On Macs the app is always sideways, and an upright window would end it.
        supportedOrientations={deviceType === 'Desktop' ? undefined : ['portrait']}
        artTour
      />
      {isQueued && <QueuedPicture source={formatArtwork(work).image} onEnd={() => setIsQueued(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: vs(22) },
  info: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    marginBottom: vs(13),
    borderWidth: 2,
    borderRadius: BUTTON_SIZE / 2,
    borderColor: BASE_COLORS.whiteText,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
});
