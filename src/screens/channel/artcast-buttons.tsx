import { StyleSheet, View } from 'react-native';

import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { SubmitButton } from '@/components/controls/submit-button';
import { CASTING_ORIGINS } from '@/messaging/analytics/names';
import type { Channel } from '@/models/channel';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import type { ChannelPageState } from './use-channel-page';

function playOnScreen(data: Channel, isSignedIn: boolean) {
  if (!isSignedIn) return showNeedToLoginAlert();
  const origin = CASTING_ORIGINS.ARTCAST;
  NavigationService.navigate('PlayOn', { context: PLAY_ON_MODAL_CONTEXTS.ARTCAST, data, origin });
}

interface ArtcastButtonsProps {
  page: ChannelPageState;
  /** The artcast is being saved or removed. */
  isBusy: boolean;
  onSave: () => void;
  onRemove: () => void;
}

/** The buttons that play the artcast on a display and save it or, over a private link, accept it. */
export function ArtcastButtons({ page, isBusy, onSave, onRemove }: ArtcastButtonsProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { channel, view, isLoaded, isSignedIn, isSubscribed, isTransfer, isPreview } = page;
  const canPlay = isLoaded && !isTransfer && view.artworks.length > 0;
  // Keeps the button's room until the works are known: what stands below must not move under a finger.
  const mayPlay = !isLoaded && !isTransfer && channel.total_artworks !== 0;
  // Creators can save it from their menu: this button removes it again.
  const canSave = isSubscribed || (!view.isOwner && !isTransfer);
  const canAccept = !view.isOwner && isTransfer && !isPreview && !isSubscribed;
  if (!canPlay && !mayPlay && !canSave && !canAccept) return null;

  const texts = translate('buttons');
  const saveColor = isSubscribed ? colors.grey : accentColor;
  return (
    <View style={styles.buttons}>
      {mayPlay && <View style={styles.button} />}
      {canPlay && (
        <SubmitButton
          title={texts.sendToScreen}
          icon="send-to-screen"
          onPress={() => playOnScreen(channel, isSignedIn)}
          style={styles.button}
          titleStyle={styles.title}
        />
      )}
      {canSave && (
        <SubmitButton
          title={isSubscribed ? texts.addedInHiRes : texts.addHiResToMyArea}
          icon="bookmark"
          iconColor={saveColor}
          indicatorColor={saveColor}
          loading={isBusy}
          onPress={isSubscribed ? onRemove : onSave}
          style={[styles.button, styles.outlined, { borderColor: saveColor }]}
          titleStyle={[styles.title, { color: saveColor }]}
        />
      )}
      {canAccept && (
        <SubmitButton
          title={texts.accept}
          loading={isBusy}
          onPress={onSave}
          style={styles.button}
          titleStyle={styles.title}
        />
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    buttons: { gap: 10, paddingHorizontal: 25 },
    button: { height: 44, borderRadius: 6 },
    title: { fontSize: 15, textTransform: 'none' },
    outlined: { borderWidth: 1, backgroundColor: colors.background },
  });
