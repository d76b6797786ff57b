/*
 * Renders the children and, above them, one of two covers: a lock with a button for unlocking, or
 * a stand-by cover while it isn't known yet whether there is a lock. What is shown follows from
 * the store's lock parameters, the display's settings and whether those settings are fresh. A
 * press goes through the display's lock, which may ask for the code, and then clears the overlay
 * flag in the store, which removes the cover.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { useOverTime } from '@/hooks/use-over-time';
import { isGuarded } from '@/models/display-lock';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setContentLockOverlayVisible, type CurrentDisplay } from '@/store/remote';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

import { UnreadLock } from './unread-lock';
import { isExempt, useDisplayLock } from './use-display-lock';

/**
 * Shared by the press and the test for the cover, so that both ask about the same kind of change.
 */
const CONTENT = { content: true };

interface LockOverlayProps {
  display: CurrentDisplay;
  children?: ReactNode;
}

/** Covers the children while the display's content is locked, and blocks touch, keyboard and screen readers. */
export function LockOverlay({ display, children }: LockOverlayProps) {
  const dispatch = useAppDispatch();
  const lockParams = useAppSelector(({ remote }) => remote.lockParams);
  const isLockRead = useAppSelector(({ remote }) => remote.areSettingsFresh);
  const { press, lockModal } = useDisplayLock({
    display,
    changes: CONTENT,
    // Runs once the lock lets the press through. It hides the cover; the display's own lock
    // settings stay as they are.
    run: () => dispatch(setContentLockOverlayVisible(false)),
  });
  // Watched over time, because an exemption runs out without any change in the store that would
  // cause a render.
  const isFree = useOverTime(() => isExempt(lockParams, display.id));
  const mayCover = lockParams.isContentLockOverlayVisible && !isFree;
  // Settings that show a lock are enough for the lock cover, even when they aren't fresh.
  const isShown = mayCover && isGuarded(display.settings, CONTENT);
  // Old settings without a lock don't prove that there is none now. With stale settings and no
  // lock in them the content stays covered until they have been read.
  const isUnread = mayCover && !isShown && !isLockRead;
  const isCovered = isShown || isUnread;

  // The children stay mounted in the same place, covered or not, so they keep their state. The
  // `key` below starts the unread cover afresh for another display.
  return (
    <>
      <View inert={isCovered} aria-hidden={isCovered} style={styles.content}>
        {children}
      </View>
      {isShown && (
        // No role: screen readers use the button, which does the same.
        <PressableOpacity role="none" activeOpacity={1} onPress={press} style={styles.layer}>
          <Icon name="lock" size={40} color={BASE_COLORS.whiteText} />
          <Text style={styles.text}>{translate('titles').contentChagnesLocked}</Text>
          <SubmitButton
            icon="unlock"
            title={translate('buttons').unlock}
            onPress={press}
            style={styles.button}
            titleStyle={styles.buttonTitle}
          />
        </PressableOpacity>
      )}
      {isUnread && <UnreadLock key={display.id} display={display} />}
      {lockModal}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 20,
    // Dark enough to read text on top of text.
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  text: { fontFamily: FONTS.medium, fontSize: 18, color: BASE_COLORS.whiteText },
  button: { alignSelf: 'stretch' },
  buttonTitle: { textTransform: 'none' },
});
