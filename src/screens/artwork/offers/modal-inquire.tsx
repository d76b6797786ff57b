/*
 * Lets a person write a message about a work, confirm it and see that it was sent, in one bottom
 * window. `step` drives everything: it selects the contents, the title and what the Send button
 * does. The first Send only moves from 'write' to 'confirm'; the second runs `send`, and an
 * accepted reply moves on to 'done'. Both the step and the message live in `ModalInquire`, so they
 * outlast the contents that are swapped inside the window.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { inquireArtwork } from '@/api/editing';
import { isAccepted } from '@/api/reply';
import { FONTS } from '@/assets/fonts/families';
import { TapShield } from '@/components/basics/tap-shield';
import { Text } from '@/components/basics/text/text';
import { TextInput } from '@/components/basics/text/text-input';
import { BlurredBackground } from '@/components/sheets/bottom-modals/blurred-background';
import { BottomWindow } from '@/components/sheets/bottom-modals/bottom-window';
import { createWindowStyle, TextButton, TitleBar } from '@/components/sheets/bottom-modals/window-parts';
import { useEasedLayout } from '@/hooks/use-eased-layout';
import { useOneRun } from '@/hooks/use-one-run';
import type { Artwork } from '@/models/artwork';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface ModalInquireProps {
  isOpen: boolean;
  artwork: Artwork;
  onClose: () => void;
}

/**
 * The steps go one way only. 'done' has no entry, so the type of `goOn` doesn't allow leaving it.
 */
const nextStep = { write: 'confirm', confirm: 'done' } as const;

/** A private message to the owner of a work. Closing it keeps the text and the step. */
export function ModalInquire({ isOpen, artwork, onClose }: ModalInquireProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  // Survives closing because `ArtworkOffers` keeps this component mounted and only changes
  // `isOpen`. Mounting it on demand would lose a draft.
  const [message, setMessage] = useState('');
  const [step, setStep] = useState<'write' | 'confirm' | 'done'>('write');
  const { isRunning: isSending, run } = useOneRun();
  const texts = translate('modal');

  useEasedLayout(step, isOpen);

  // Takes the step being left, not the one to reach, so a repeated call can't skip a step:
  // `goOn('write')` twice still ends at 'confirm'.
  const goOn = (from: keyof typeof nextStep) => setStep(nextStep[from]);
  // Anything but an accepted reply shows an alert and leaves the step at 'confirm' with the
  // message intact, so Send can be pressed again.
  const send = async () => {
    const reply = await inquireArtwork(artwork.id, message);
    if (isAccepted(reply)) goOn('confirm');
    else void showSomeErrorHappenedAlert();
  };

  // The success title appears only with 'done', so it is never shown before the service has
  // accepted the message.
  const title = step === 'done' ? texts.inquirySuccess : texts.inquiry;
  // All three are created on each render, but only the one for the current step is mounted. The
  // input goes away at 'confirm'; its text stays in `message`.
  const contents = {
    write: (
      <>
        <Text style={styles.text}>
          {texts.sendTo + artwork.artist.display_name + texts.about + artwork.title + texts.artwork}
        </Text>
        <TextInput
          multiline
          textAlignVertical="top"
          aria-label={texts.enterMessage}
          placeholder={texts.enterMessage}
          placeholderTextColor={styles.placeholder.color}
          selectionColor={accentColor}
          value={message}
          onChangeText={setMessage}
          style={styles.input}
        />
      </>
    ),
    confirm: <Text style={styles.text}>{texts.submitText}</Text>,
    done: (
      <Text style={styles.text}>
        {texts.thankYou} {texts.inquireSent}
      </Text>
    ),
  };

  // At 'done' the Send button disappears and the cancel button, now the only one, loses its
  // `close` colour. `onClose` serves that button, the backdrop and the window itself, so all ways
  // out leave the same state behind. While a message is being sent, Send is dimmed.
  return (
    <BottomWindow
      isOpen={isOpen}
      onClose={onClose}
      onBackdropPress={onClose}
      title={title}
      style={[styles.screen, { paddingBottom: bottom + 10 }]}
    >
      <View style={styles.window}>
        <BlurredBackground />
        <TitleBar title={title} height={57} />
        <View style={styles.content}>{contents[step]}</View>
        <View style={styles.buttons}>
          {/* The confirmation replaces the text at once: a double tap would also confirm it. */}
          {step === 'confirm' && <TapShield />}
          <TextButton
            text={texts.cancelButton}
            onPress={onClose}
            textStyle={[styles.bold, step !== 'done' && styles.close]}
          />
          {step !== 'done' && (
            <TextButton
              text={texts.send}
              onPress={() => (step === 'write' ? goOn('write') : void run(send))}
              textStyle={[styles.bold, isSending && styles.busy]}
            />
          )}
        </View>
      </View>
    </BottomWindow>
  );
}

/**
 * `placeholder` isn't applied as a style: its colour is read out for the input's
 * `placeholderTextColor`. `content` and `input` may both shrink, so a long message gives way to
 * the title and the buttons when height is short, though the input keeps at least 96 points.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    screen: { alignItems: 'center', paddingHorizontal: 10 },
    window: createWindowStyle(colors, isDarkTheme),
    content: { flexShrink: 1, paddingTop: 30, paddingBottom: 20, paddingHorizontal: 20 },
    text: { fontFamily: FONTS.medium, fontSize: 16, lineHeight: 32, color: colors.title },
    input: {
      flexShrink: 1,
      minHeight: 96,
      marginTop: 12,
      padding: 10,
      borderWidth: 1,
      borderColor: colors.subtitle,
      borderRadius: 4,
      fontFamily: FONTS.book,
      fontSize: 16,
      lineHeight: 18,
      outlineStyle: 'solid',
      outlineWidth: 0,
      color: colors.title,
    },
    placeholder: { color: colors.greyText },
    buttons: { flexDirection: 'row' },
    bold: { fontFamily: FONTS.bold },
    close: { color: colors.title },
    busy: { opacity: 0.5 },
  });
