import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { showShortToast } from '@/platform/short-toast';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

/** A press this long (ms) removes the overlay, in case the TV works after all. */
const PATIENT_PRESS = 4000;

/** Covers its parent while the steered TV is offline. */
export function NoCommunicationOverlay() {
  const { colors } = useAppearance();
  const isOnline = useAppSelector(({ remote }) => Boolean(remote.current.is_online));
  const [cover, setCover] = useState({ isOnline, isShown: !isOnline });
  if (cover.isOnline !== isOnline) setCover({ isOnline, isShown: !isOnline });
  if (!cover.isShown) return null;
  const text = translate('screens.remote').toasts.noCommunication;
  return (
    <Pressable
      role="button"
      aria-label={text}
      delayLongPress={PATIENT_PRESS}
      onPress={() => showShortToast(text)}
      onLongPress={() => setCover({ isOnline, isShown: false })}
      style={[StyleSheet.absoluteFill, { backgroundColor: colors.disabled }]}
    />
  );
}
