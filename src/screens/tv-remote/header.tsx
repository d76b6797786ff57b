/*
 * Shows the name, platform icon and connection of the current TV in a frame shared with other
 * remotes. The route's name decides how it looks and which way out it offers, so the same header
 * serves the remote and the settings pages. The TV itself comes from the store.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { RemoteHeaderFrame } from '@/components/displays/remote-header/remote-header-frame';
import type { DisplayDevice } from '@/models/display';
import { getDeviceIcon } from '@/models/display-platforms';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

/** Header of a TV's remote and settings: name, connection and the way out. */
export function Header({ rightButtonShow = false }: { rightButtonShow?: boolean }) {
  const [styles, , colors] = useStyles(createStyles);
  const { name } = useRoute();
  // Compares with the name under which the route is registered; renaming the route without this
  // line would cost the remote its title and minimize button.
  const isRemote = name === 'AppleTVRemote';
  const current = useAppSelector(({ remote }) => remote.current);
  const { connected, noCommunication } = translate('screens.remote').statuses;
  // Only the remote uses the name as its screen title; elsewhere it is plain text.
  const Name = isRemote ? ScreenTitle : Text;

  // Passes the device along as it is at the press.
  const openSettings = () =>
    NavigationService.navigate('AppleTVSettings', {
      device: current as DisplayDevice,
      from: translate('from').remote,
    });

  // The dot shows the connection by colour alone, so the name's label says it in words too: a TV
  // named Hall with id 12 reads as "Hall #12", followed by its connection.
  return (
    <RemoteHeaderFrame
      // The other settings pages have their own back button.
      wayOut={isRemote ? 'minimize' : name === 'AppleTVSettings' ? 'back' : undefined}
      onSettingsPress={rightButtonShow ? openSettings : undefined}
    >
      <Icon name="info-Inverse" size={vs(9)} color={current.is_online ? colors.green : colors.red} />
      <Icon name={getDeviceIcon(current.platform)} size={vs(22)} color={colors.text} />
      <Name
        numberOfLines={1}
        ellipsizeMode="middle"
        aria-label={`${current.name} #${current.id}, ${current.is_online ? connected : noCommunication}`}
        style={styles.name}
      >
        {`${current.name} #${current.id}`}
      </Name>
    </RemoteHeaderFrame>
  );
}

/**
 * Lets a long name shrink beside the icons; it is then cut in the middle, which keeps the id at
 * its end visible.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    name: { flexShrink: 1, fontFamily: FONTS.bold, fontSize: vs(15), color: colors.title },
  });
