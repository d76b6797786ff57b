import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Overlay } from '@/components/basics/overlay/overlay';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { BlurredBackground } from '@/components/sheets/bottom-modals/blurred-background';
import { MODAL_KEYS } from '@/models/modal-keys';
import { useIsTyping } from '@/platform/keyboard';
import { useIsConnected } from '@/platform/network';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeModal, matchesModal, openModal } from '@/store/modals';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

const KEY = MODAL_KEYS.NO_CONNECTION;

/** Tells people once when their device goes offline, but not while they type. Stays open until they close it. */
export function NoConnectionModal() {
  const isConnected = useIsConnected();
  const isTyping = useIsTyping();
  const isUntold = useRef(false);
  const isOpen = useAppSelector(({ modals }) => matchesModal(modals.openedModal, KEY));
  const isWaiting = useAppSelector(({ modals }) => modals.queue.some((entry) => matchesModal(entry, KEY)));
  const dispatch = useAppDispatch();
  const [styles, accentColor] = useStyles(createStyles);

  useEffect(() => {
    isUntold.current = isConnected === false && AppState.currentState === 'active';
  }, [isConnected]);
  const tell = useEffectEvent(() => {
    if (!isOpen && !isWaiting) dispatch(openModal(KEY));
  });
  useEffect(() => {
    if (!isUntold.current || isTyping) return;
    isUntold.current = false;
    tell();
  }, [isConnected, isTyping]);

  // The notice waits for another window to close, and is no longer true.
  useEffect(() => {
    if (isConnected && isWaiting) dispatch(closeModal(KEY));
  }, [isConnected, isWaiting, dispatch]);

  if (!isOpen) return null;
  const texts = translate('connection');
  const close = () => void dispatch(closeModal(KEY));
  return (
    <Overlay label={texts.noConnection} onClose={close}>
      <View style={styles.center}>
        <View style={styles.card}>
          <BlurredBackground />
          <Text role="heading" style={styles.title}>
            {texts.noConnection}
          </Text>
          <Icon name="alert-circle" size={40} color={accentColor} />
          <Text style={styles.text}>{texts.checkConnection}</Text>
          <PressableOpacity onPress={close} hitSlop={10}>
            <Text style={styles.button}>{translate('buttons').close}</Text>
          </PressableOpacity>
        </View>
      </View>
      <PressableOpacity role="none" activeOpacity={1} onPress={close} style={styles.backdrop} />
    </Overlay>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.modalBlackBackground },
    // Above the backdrop, which comes later in the DOM so that the button gets the focus first.
    center: { flex: 1, zIndex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
    card: {
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      marginHorizontal: 'auto',
      padding: 24,
      gap: vs(20),
      alignItems: 'center',
      borderRadius: 15,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: colors.menuSeparator,
    },
    title: {
      fontFamily: FONTS.bold,
      fontSize: vs(18),
      textTransform: 'uppercase',
      color: colors.inverse,
    },
    text: { fontFamily: FONTS.book, fontSize: vs(16), textAlign: 'center', color: colors.inverse },
    button: {
      fontFamily: FONTS.bold,
      fontSize: vs(16),
      textTransform: 'uppercase',
      color: colors.accentColor,
    },
  });
