/*
 * Shows the volume as one of the small buttons, and decides whether a press opens the bar or
 * explains what prevents it. Volume and permissions come from getVolumeConfig, which is given the
 * settings and the running preset; the same result feeds the icon, the number and the values that
 * the bar starts from. Whether the bar is open is up to the parent, which is told through
 * onToggle.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { useRunningPreset } from '@/hooks/use-running-preset';
import { getVolumeConfig } from '@/models/player-schedule';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { VolumeBar } from './volume-bar';

interface VolumeControlProps {
  /** Whether the bar that sets the volume is open. */
  isOpen: boolean;
  onToggle: (isOpen: boolean) => void;
}

/** Says why the volume can't be set here, with a link to the setting that prevents it. */
function refuse(message: string, route: RouteName) {
  systemAlert(translate('alerts').oops, message, [
    { text: translate('modal').cancel, style: 'cancel' },
    {
      text: translate('screens.remote').volume.goToSettings,
      onPress: () => NavigationService.navigate(route),
    },
  ]);
}

/** The volume of the steered older player or group; a press opens the bar that sets it. */
export function VolumeControl({ isOpen, onToggle }: VolumeControlProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const settings = useAppSelector(selectPlayerSettings);
  const isGroup = useAppSelector(({ remote }) => Boolean(remote.current.devices));
  const preset = useRunningPreset(settings);
  const config = getVolumeConfig(settings, preset);
  // Volume can be undefined, for which neither a number nor the mute icon is shown.
  const { Volume, VolumeMute = false, OnlineControlEnabled, blockedBySchedule } = config;
  const isKnown = Volume !== undefined;
  // A volume of 0 gets the mute icon even if VolumeMute is false, but the bar still receives
  // VolumeMute as it is.
  const isMute = isKnown && (VolumeMute || Volume === 0);

  const navigation = useNavigation();
  const open = () => {
    // The settings may load after the person has left the screen.
    if (!navigation.isFocused()) return;
    // The schedule is checked first, so if online control is off as well, the message and its link
    // are about the schedule.
    const { blockedBySchedule: blocked, onlineControlOff } = translate('screens.remote').volume;
    if (blockedBySchedule) refuse(blocked, 'SchedulePresets');
    else if (OnlineControlEnabled) onToggle(true);
    else refuse(onlineControlOff, 'Appearance');
  };

  // Without online control the button is only dimmed, not disabled, because its press has to reach
  // the explanation. The bar is mounted as soon as there are Appearance settings, even while
  // closed, which lets it animate its opening. It is positioned absolutely and so takes no room
  // from the buttons. An unknown volume reaches it as 0.
  return (
    <>
      <RemoteLockTouchable
        setting
        aria-label={translate('controls').volume}
        aria-expanded={isOpen}
        onPress={open}
        style={[styles.button, !OnlineControlEnabled && styles.dim]}
      >
        <Icon name={isMute ? 'volume-x' : 'volume-1'} size={32} color={isMute ? accentColor : colors.icon} />
        <View>
          {isKnown && !isMute && <Text style={styles.value}>{Volume}</Text>}
          {blockedBySchedule && <Icon name="clock-1-" size={12} color={colors.icon} />}
        </View>
      </RemoteLockTouchable>
      {settings?.Appearance && (
        <VolumeBar
          isOpen={isOpen}
          isGroup={isGroup}
          close={() => onToggle(false)}
          saved={{ volume: Volume ?? 0, isMute: VolumeMute }}
        />
      )}
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
    dim: { opacity: 0.6 },
    value: { fontFamily: FONTS.medium, fontSize: 12, color: colors.icon },
  });
