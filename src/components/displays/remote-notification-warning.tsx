/*
 * Watches the notification permission and shows a warning with a button while it isn't granted.
 * The check on mount, each app state change and the button all end in `follow`, which registers
 * the phone when the permission has changed to one that allows it, then stores the new value.
 * Registering needs a push token: without one, neither `keepAlive` nor the subscription runs.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import {
  askForNotificationsPermission,
  canRegisterUnasked,
  initPushy,
  subscibeToNotificationsForUser,
} from '@/messaging/push/registration';
import { getPushPermission, type PushPermission } from '@/platform/push';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

interface RemoteNotificationWarningProps {
  containerStyles?: StyleProp<ViewStyle>;
  /** Registers this phone again as a remote of the current display. */
  keepAlive?: () => void;
}

/**
 * 'blocked' never qualifies; any other value short of 'granted' does only where
 * `canRegisterUnasked` is true.
 */
const canRegister = (permission: PushPermission) =>
  permission === 'granted' || (permission !== 'blocked' && canRegisterUnasked);

/** Warning on a remote while notifications are off: the displays report their state through them. */
export function RemoteNotificationWarning({ containerStyles, keepAlive }: RemoteNotificationWarningProps) {
  // Starts as 'granted', so nothing flashes up before the first check, and a phone that already
  // has the permission isn't registered again on mount.
  const [permission, setPermission] = useState<PushPermission>('granted');
  const [styles] = useStyles(createStyles);

  const register = async (newToken?: string) => {
    const token = newToken ?? (await initPushy());
    if (!token) return;
    keepAlive?.();
    void subscibeToNotificationsForUser(token);
  };

  const follow = async (current: PushPermission) => {
    // Compared with the last stored value, so repeated checks with the same result register once.
    // The warning stays up until registering is done.
    if (current !== permission && canRegister(current)) await register();
    setPermission(current);
  };

  // The listener is added once, yet must compare with the latest permission. A plain closure would
  // keep comparing with the initial 'granted'.
  const onPermission = useEffectEvent(follow);
  useEffect(() => {
    const check = () => void getPushPermission().then((current) => onPermission(current));
    check();
    // Checks again when people return from the phone's settings.
    const subscription = AppState.addEventListener('change', check);
    return () => subscription.remove();
  }, []);

  if (permission === 'granted') return null;

  const registerGiven = (token?: string) => {
    if (token) void register(token);
  };
  // The permission is read again after asking, so the warning goes, or its button text changes,
  // without waiting for an app state change.
  const enable = async () => {
    await askForNotificationsPermission(registerGiven, registerGiven);
    await follow(await getPushPermission());
  };
  const { goToSettings, enableNotifications } = translate('buttons');

  return (
    <View style={[styles.box, containerStyles]}>
      <Text role="alert" style={styles.text}>
        {translate('alerts').notificationWarning}
      </Text>
      <PressableOpacity style={styles.button} hitSlop={10} onPress={enable}>
        <Text style={styles.buttonText}>{permission === 'blocked' ? goToSettings : enableNotifications}</Text>
      </PressableOpacity>
    </View>
  );
}

const createStyles = ({ accentColor }: ThemeColors) =>
  StyleSheet.create({
    box: { gap: vs(10), padding: vs(15), borderWidth: 1, borderRadius: 10, borderColor: accentColor },
    text: { fontFamily: FONTS.book, fontSize: vs(14), color: accentColor },
    button: { alignSelf: 'flex-end' },
    buttonText: { fontFamily: FONTS.bold, fontSize: vs(14), color: accentColor },
  });
