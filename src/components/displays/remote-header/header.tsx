/*
 * Fills the shared header frame with the name of the current display and, where it applies, an
 * icon for its connection. The route's name decides which way out, which title component and which
 * settings link it gets; the name and connection come from the `remote` part of the store. It
 * keeps no state of its own and follows both as they change.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { RemoteHeaderFrame } from './remote-header-frame';

/** Header of the remote of an older player or a group, and of its settings screens. */
export function Header() {
  const [styles, , colors] = useStyles(createStyles);
  const { name: route } = useRoute();
  const isRemote = route === 'Remote' || route === 'RemoteGroup';
  const name = useAppSelector(({ remote }) => remote.current.name) ?? '';
  // False until the display has a `last_accessed`, and for entries with `devices`. Then there is
  // neither an icon nor a state in the label.
  const isReporting = useAppSelector(
    ({ remote }) => Boolean(remote.status.last_accessed) && !remote.current.devices,
  );
  // Stages 1 and 2 both count as connected; any other shows the warning.
  const isConnected = useAppSelector(({ remote }) => [1, 2].includes(remote.connectionStage));
  const { connected, noCommunication } = translate('screens.remote.statuses');
  // Settings screens have a title of their own.
  const Name = isRemote ? ScreenTitle : Text;
  // `false` when nothing is reported, which makes the label below fall back to the bare name.
  // Otherwise it reads like "Hall, " followed by the state, as the icon alone tells a screen
  // reader nothing.
  const state = isReporting && (isConnected ? connected : noCommunication);

  return (
    <RemoteHeaderFrame
      wayOut={isRemote ? 'minimize' : route === 'SettingsTabs' ? 'back' : undefined}
      onSettingsPress={isRemote ? () => NavigationService.navigate('RemoteSettings') : undefined}
    >
      {isReporting && (
        <Icon
          name={isConnected ? 'info-Inverse' : 'alert-triangle'}
          size={isConnected ? 8 : 18}
          color={isConnected ? colors.green : colors.orange}
        />
      )}
      <Name
        numberOfLines={1}
        ellipsizeMode="middle"
        aria-label={state ? `${name}, ${state}` : name}
        style={styles.name}
      >
        {name}
      </Name>
    </RemoteHeaderFrame>
  );
}

/**
 * `flexShrink` lets a long name give way to the icon beside it; it is then cut in the middle,
 * which keeps its start and end readable.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    name: { flexShrink: 1, fontFamily: FONTS.bold, fontSize: vs(15), color: colors.title },
  });
