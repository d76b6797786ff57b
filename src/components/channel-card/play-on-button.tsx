import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { showNeedToLoginAlert, showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getChannelData } from '@/api/content';
import { Icon } from '@/components/icon/icon';
import { Loader } from '@/components/loader/loader';
import { PressableOpacity } from '@/components/pressable-opacity/pressable-opacity';
import type { Channel } from '@/models/channel';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';

interface PlayOnButtonProps {
  contentId: Channel['id'];
  /** For analytics. */
  origin?: string;
  isUserAuthorized?: boolean;
}

/** Sends a channel to a screen. */
export function PlayOnButton({ contentId, origin, isUserAuthorized = true }: PlayOnButtonProps) {
  const [isBusy, setIsBusy] = useState(false);
  // Tells at once, where the state would tell a second press only after a render.
  const isLoading = useRef(false);

  const press = async () => {
    if (!isUserAuthorized) return void showNeedToLoginAlert();
    if (isLoading.current) return;
    isLoading.current = true;
    setIsBusy(true);
    const data = await getChannelData(contentId, 1);
    if (data) {
      const context = PLAY_ON_MODAL_CONTEXTS[data.type === 'AC' ? 'ARTCAST' : 'CATALOG'];
      NavigationService.navigate('PlayOn', { context, data, origin });
    } else {
      void showSomeErrorHappenedAlert();
    }
    isLoading.current = false;
    setIsBusy(false);
  };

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
