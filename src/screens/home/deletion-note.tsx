/*
 * Reads one note from storage on mount and, if it belongs to the signed-in user, opens a modal
 * after a delay. Closing the modal removes the note, so it returns at each mount until someone has
 * closed it. A note of another user is removed unseen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { getFromAsyncStorage, removeItem } from '@/platform/storage';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Storage key, written when the user asked for the account's deletion. */
const NOTE = 'deleteModalShow';
const DELAY = 2000;

interface StoredNote {
  isShow?: boolean;
  userID?: number;
}

/** Reminds people who sign in again that their account is about to be deleted. */
export function DeletionNote() {
  const [isOpen, setIsOpen] = useState(false);
  const [styles] = useStyles(createStyles);
  const texts = translate('alerts');

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isMounted = true;
    const read = async () => {
      const note = await getFromAsyncStorage<StoredNote>(NOTE);
      // Storage answers asynchronously, so the cleanup may already have run. Without `isMounted`,
      // a timer would then start that nothing clears.
      if (!note?.isShow || !isMounted) return;
      if (note.userID !== store.getState().userData.id) return removeItem(NOTE);
      timer = setTimeout(() => setIsOpen(true), DELAY);
    };
    void read();
    return () => {
      isMounted = false;
      // If no timer was started, `timer` is still undefined, which `clearTimeout` ignores.
      clearTimeout(timer);
    };
  }, []);

  const close = () => {
    void removeItem(NOTE);
    setIsOpen(false);
  };

  return (
    <CustomModal isOpen={isOpen} onClose={close} title={texts.pleaseNote} applyText={translate('buttons').ok}>
      <Text style={styles.text}>{texts.deleteNote}</Text>
    </CustomModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    text: { marginVertical: 20, fontFamily: FONTS.medium, fontSize: 16, color: colors.text },
  });
