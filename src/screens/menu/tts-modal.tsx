/*
 * Lists the English voices in a dialog and lets the person try them before settling on one. The
 * voices are requested once on mounting; a press selects a voice locally and plays a sample. The
 * store is written only on closing, and a ref keeps the function that stops the current sample, so
 * that choosing again, closing and unmounting can all silence it.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { getVoices, readAloud } from '@/platform/speech';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setVoiceActingStyle } from '@/store/settings';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { listEnglishVoices, type ShownVoice } from './voices';

const SAMPLE = 'Welcome to the finest digital art platform';

interface TtsModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Picks the voice that reads descriptions aloud; each one plays a sample. */
export function TtsModal({ isOpen, onClose }: TtsModalProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // The list's height follows the window: a height of 800 gives 800 * 0.8 - 160 = 480, which
  // leaves room for the title and the rest of the dialog.
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ settings }) => settings.voiceActingStyle);
  // Starts from the stored voice but doesn't follow later changes to it, since useState reads its
  // argument only on the first render.
  const [selected, setSelected] = useState(stored);
  // Undefined means still loading and shows the loader; an empty list means loading is over and
  // shows the "no data" text.
  const [voices, setVoices] = useState<ShownVoice[]>();
  // A ref rather than state, because replacing the function needs no render.
  const stopSample = useRef<() => void>(undefined);
  const title = translate('titles').ttsModal;

  useEffect(() => {
    // A failed request is treated like a device without English voices, so the loader doesn't spin
    // for ever.
    getVoices().then(
      (found) => setVoices(listEnglishVoices(found)),
      () => setVoices([]),
    );
    // Reads the ref at unmount, not when the effect ran, so it stops the latest sample.
    return () => stopSample.current?.();
  }, []);

  const choose = (id: string) => {
    setSelected(id);
    // The old sample is stopped before the ref is overwritten; afterwards its stop function would
    // be out of reach.
    stopSample.current?.();
    stopSample.current = readAloud(SAMPLE, { voice: id, onEnd: () => undefined });
  };
  const close = () => {
    stopSample.current?.();
    // Closing without a new choice leaves the store untouched.
    if (selected !== stored) dispatch(setVoiceActingStyle(selected));
    onClose();
  };

  // Selecting a voice leaves data as it is, so extraData is what makes FlatList redraw its rows
  // with the new mark and colour.
  return (
    <AdaptedModal isOpen={isOpen} onClose={close} label={title} applyText={translate('buttons').close}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <FlatList
        data={voices}
        keyExtractor={({ id }) => id}
        extraData={selected}
        role="radiogroup"
        aria-label={title}
        ListEmptyComponent={
          voices ? <Text style={styles.empty}>{translate('placeholders').noDataToShow}</Text> : <Loader />
        }
        renderItem={({ item: { id, name, isRecommended } }) => (
          <PressableOpacity
            withDebounce
            role="radio"
            aria-checked={id === selected}
            aria-label={name}
            onPress={() => choose(id)}
            style={styles.row}
          >
            <Text
              style={[
                styles.name,
                isRecommended && styles.recommended,
                id === selected && { color: accentColor },
              ]}
            >
              {name}
            </Text>
          </PressableOpacity>
        )}
        style={{ height: height * 0.8 - 160 }}
      />
    </AdaptedModal>
  );
}

/**
 * Recommended voices stand out by size alone, 20 against 18; the accent colour is reserved for the
 * selected one.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: {
      marginVertical: 20,
      fontFamily: FONTS.bold,
      fontSize: 18,
      letterSpacing: 0.88,
      textAlign: 'center',
      color: colors.title,
    },
    row: {
      marginHorizontal: 20,
      paddingVertical: 10,
      borderBottomWidth: 0.5,
      borderBottomColor: colors.separator,
    },
    name: { fontFamily: FONTS.bold, fontSize: 18, color: colors.text },
    recommended: { fontSize: 20 },
    empty: {
      marginTop: 40,
      fontFamily: FONTS.book,
      fontSize: 16,
      textAlign: 'center',
      color: colors.subtitle,
    },
  });
