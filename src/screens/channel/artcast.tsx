import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toggleArtcastSubscription } from '@/actions/toggle-artcast-subscription';
import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { Keywords } from '@/components/keywords/keywords';
import { SimilarContent } from '@/components/similar-content/similar-content';
import { SubmitButton } from '@/components/submit-button/submit-button';
import { CASTING_ORIGINS } from '@/messaging/analytics/names';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getRelatedTags } from '@/view-models/channel';

import { ChannelPage } from './channel-page';
import { RemovalQuestion } from './removal-question';
import { useChannelPage } from './use-channel-page';

/** An artcast or a playlist. */
export function Artcast() {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const page = useChannelPage();
  const [isBusy, setIsBusy] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);

  const { channel, view, isLoaded, isSignedIn, isSubscribed, isTransfer, isPreview } = page;
  const texts = translate('buttons');

  const toggleSubscription = async (origin?: string) => {
    setIsBusy(true);
    await toggleArtcastSubscription(channel, {
      transfer: page.transferParams,
      origin: origin ?? page.origin,
      setLeaveOrigin: page.setLeaveOrigin,
      isUserAuthorized: isSignedIn,
      onRemoved: () => setIsRemoving(false),
    });
    setIsBusy(false);
  };
  const playOn = () => {
    if (!isSignedIn) return showNeedToLoginAlert();
    const origin = CASTING_ORIGINS.ARTCAST;
    NavigationService.navigate('PlayOn', { context: PLAY_ON_MODAL_CONTEXTS.ARTCAST, data: channel, origin });
  };

  const buttons = (
    <View style={styles.buttons}>
      {isLoaded && !isTransfer && view.artworks.length > 0 && (
        <SubmitButton
          title={texts.sendToScreen}
          icon="send-to-screen"
          onPress={playOn}
          style={styles.button}
          titleStyle={styles.title}
        />
      )}
      {!view.isOwner && (!isTransfer || isSubscribed) && (
        <SubmitButton
          title={isSubscribed ? texts.addedInHiRes : texts.addHiResToMyArea}
          icon="bookmark"
          iconColor={isSubscribed ? colors.grey : accentColor}
          indicatorColor={isSubscribed ? colors.grey : accentColor}
          loading={isBusy}
          onPress={() => (isSubscribed ? setIsRemoving(true) : void toggleSubscription())}
          style={[styles.button, styles.outlined, isSubscribed && styles.saved]}
          titleStyle={[styles.title, styles.outlinedTitle, isSubscribed && styles.savedTitle]}
        />
      )}
      {!view.isOwner && isTransfer && !isPreview && !isSubscribed && (
        <SubmitButton
          title={texts.accept}
          loading={isBusy}
          onPress={() => void toggleSubscription()}
          style={styles.button}
          titleStyle={styles.title}
        />
      )}
    </View>
  );

  return (
    <>
      <ChannelPage
        page={page}
        toggleSubscription={(origin) => void toggleSubscription(origin)}
        buttons={buttons}
        keywords={!isTransfer && <Keywords data={getRelatedTags(channel)} isUserAuthorized={isSignedIn} />}
        foot={
          isLoaded &&
          !isTransfer &&
          isSignedIn && (
            <SimilarContent
              context={page.context}
              channelData={channel}
              setLeaveOrigin={page.setLeaveOrigin}
            />
          )
        }
      />
      <RemovalQuestion
        isOpen={isRemoving}
        onClose={() => setIsRemoving(false)}
        onApply={() => void toggleSubscription()}
      />
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    buttons: { gap: 10, paddingHorizontal: 25 },
    button: { height: 44, borderRadius: 6 },
    title: { fontSize: 15, textTransform: 'none' },
    outlined: { borderWidth: 1, borderColor: colors.accentColor, backgroundColor: colors.background },
    outlinedTitle: { color: colors.accentColor },
    saved: { borderColor: colors.grey },
    savedTitle: { color: colors.grey },
  });
