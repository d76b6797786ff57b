import { StyleSheet } from 'react-native';

import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { usePlayOn } from './use-play-on';

interface PlayOnButtonProps {
  contentId: Channel['id'];
  /** For analytics. */
  origin?: string;
  isUserAuthorized?: boolean;
}

/** Plays a channel on a display. */
export function PlayOnButton({ contentId, origin, isUserAuthorized = true }: PlayOnButtonProps) {
  const { isBusy, playOn } = usePlayOn();
  const press = () => void (isUserAuthorized ? playOn(contentId, { origin }) : showNeedToLoginAlert());

  return (
    <PressableOpacity
      aria-label={translate('buttons').sendToScreen}
      aria-busy={isBusy}
      onPress={press}
      style={styles.circle}
    >
      {isBusy ? (
        <Loader size="medium" loaderColor={BASE_COLORS.whiteText} />
      ) : (
        <Icon name="send-to-screen" size={vs(26)} color={BASE_COLORS.whiteText} />
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    width: vs(60),
    height: vs(60),
    borderRadius: vs(30),
    overflow: 'hidden',
    backgroundColor: BASE_COLORS.semiTransparent,
  },
});
