/*
 * Renders the play and pause control of one display. The icon and label follow the paused flag in
 * the store's remote status, and a press goes through the lock's touchable before it ends in
 * playOrPause or a message.
 */
import { StyleSheet } from 'react-native';

import { playOrPause } from '@/actions/displays/play-or-pause';
import { Icon } from '@/components/basics/icon';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import type { DisplayDevice } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { useAppSelector } from '@/store/hooks';
import type { CurrentDisplay } from '@/store/remote';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

interface PlayButtonProps {
  display: CurrentDisplay;
  isCurrent: boolean;
  /**
   * When false, the button is dimmed but stays pressable, since the press is what shows the
   * message.
   */
  isOnline: boolean;
  onUse: () => void;
  onHold: (isHeld: boolean) => void;
}

/** Pauses or resumes the display. Shows a message when it is offline. */
export function PlayButton({ display, isCurrent, isOnline, onUse, onHold }: PlayButtonProps) {
  const { colors } = useAppearance();
  // The second spelling counts only if the first is null or undefined. Without a status the
  // display counts as playing, so the button offers to pause.
  const isPaused = useAppSelector(({ remote: { status } }) =>
    Boolean(status.current_status?.isPaused ?? status.current_status?.IsPaused),
  );
  const texts = translate('controls');

  // Takes the flag as an argument and passes on its opposite: a paused display gives true, so
  // playOrPause receives false.
  const press = (wasPaused: boolean) => {
    onUse();
    if (isOnline) void playOrPause(display, !wasPaused);
    else showShortToast(translate('toastMessages').deviceIsOffline);
  };
  return (
    <RemoteLockTouchable
      content
      // The controlled display's settings, including its lock, are loaded already.
      deviceData={isCurrent ? undefined : (display as DisplayDevice)}
      aria-label={isPaused ? texts.playFilm : texts.pauseFilm}
      hitSlop={8}
      onHold={onHold}
      state={isPaused}
      onPress={press}
      style={[styles.button, !isOnline && styles.offline]}
    >
      <Icon name={isPaused ? 'play' : 'pause'} size={26} color={colors.icon} />
    </RemoteLockTouchable>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 10 },
  offline: { opacity: 0.5 },
});
