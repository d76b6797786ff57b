import { useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { Image, Keyboard, Platform, ScrollView, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Backdrop } from '@/components/basics/backdrop';
import { Icon } from '@/components/basics/icon';
import { Overlay } from '@/components/basics/overlay/overlay';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { TapShield } from '@/components/basics/tap-shield';
import { Text } from '@/components/basics/text/text';
import { Checkbox } from '@/components/controls/checkbox/checkbox';
import { SubmitButton } from '@/components/controls/submit-button';
import { RegInput } from '@/components/forms/form/reg-input';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { announceShown } from '@/platform/screen-reader';
import { TopLayer } from '@/platform/top-layer';
import { KEYBOARD_DISMISS_MODE, useKeyboardHeight } from '@/platform/keyboard';
import { closeAlert, type AlertEntry } from '@/store/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, isAndroid, MAX_SCREEN_WIDTH, ROOM_FOR_TAILS, vs } from '@/theme/metrics';

/** The kinds of content that an alert can have; any other value leaves it empty. */
const CONTENT_TYPES = { DEFAULT_CONTENT: 'DEFAULT_CONTENT' } as const;

/** The app's one dialog: shows the first entry of the alert queue until it is closed. */
export function AlertModal() {
  const entry = useAppSelector((state) => state.alert.currentAlert);
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState({ entry, key: 0, isFollowUp: false });
  // A new key for each entry, so that nothing typed or ticked carries over to the next.
  if (shown.entry !== entry) setShown({ entry, key: shown.key + 1, isFollowUp: Boolean(shown.entry) });
  if (!entry) {
    // In browsers nothing else keeps the second tap of a double tap off what lay below.
    return Platform.OS === 'web' && shown.key > 0 ? (
      <TopLayer>
        <TapShield />
      </TopLayer>
    ) : null;
  }

  const [title, , buttons = []] = entry;
  const close = () => {
    dispatch(closeAlert());
    buttons[4]?.onPress?.();
  };
  return (
    // On Android, a hurried second press of the back key would close it unread.
    <Overlay label={title ?? translate('alerts').error} onClose={isAndroid ? undefined : close}>
      <AlertDialog key={shown.key} entry={entry} isFollowUp={shown.isFollowUp} close={close} />
    </Overlay>
  );
}

interface AlertDialogProps {
  entry: AlertEntry;
  /** Whether it replaces another alert. */
  isFollowUp: boolean;
  close: () => void;
}

function AlertDialog({ entry, isFollowUp, close }: AlertDialogProps) {
  const alerts = translate('alerts');
  const [title = alerts.error, subtitle = alerts.someErrorHappened, buttons = [], options = {}, context] =
    entry;
  const [primary, secondary, tertiary, doNotShowAgain] = buttons;
  const { input, contentType = CONTENT_TYPES.DEFAULT_CONTENT } = options;

  const [styles, accentColor, colors] = useStyles(createStyles);
  const window = useDebouncedWindowDimensions();
  const keyboardHeight = useKeyboardHeight();
  // Undefined until somebody types: no error before that.
  const [typed, setTyped] = useState<string>();
  const text = typed ?? '';
  const [isTicked, setIsTicked] = useState(doNotShowAgain?.state ?? false);
  const isAccepted = !input || input.validationFunciton(text);

  useLayoutEffect(() => {
    // An iPhone's keyboard would cover the alert. A later effect could take the focus from a field of the alert itself.
    if (Platform.OS === 'ios') Keyboard.dismiss();
  }, []);
  const card = useRef<View>(null);
  const [isCardLeft, setIsCardLeft] = useState(false);
  const subtitleId = useId();
  useEffect(() => {
    // In browsers the focus is lost with the previous alert; the first alert gets it when its window opens.
    if (isFollowUp && Platform.OS === 'web') card.current?.focus();
  }, [isFollowUp]);
  useEffect(() => announceShown(`${title}. ${subtitle}`), [title, subtitle]);

  const pressPrimary = () => {
    primary?.onPress?.(text);
    close();
  };

  return (
    <View style={[styles.backdrop, { paddingBottom: keyboardHeight }]}>
      <Backdrop onPress={input ? undefined : close} />
      <View
        ref={card}
        // Browsers focus the first they can: a second press of Enter must not answer a question, such as unpair a TV.
        // Only once: on its way back, the tab key would never get past the card.
        tabIndex={(isFollowUp || secondary) && !isCardLeft ? -1 : undefined}
        onBlur={({ nativeEvent }) => {
          // Empty when people only turn to another window: the card keeps the focus.
          if ('relatedTarget' in nativeEvent && nativeEvent.relatedTarget) setIsCardLeft(true);
        }}
        style={[styles.card, { width: Math.min(window.width, MAX_SCREEN_WIDTH) - 40 }]}
        role="alertdialog"
        aria-modal
        aria-label={title ?? undefined}
        aria-describedby={subtitleId}
      >
        {contentType === CONTENT_TYPES.DEFAULT_CONTENT && (
          <ScrollView
            style={styles.scroll}
            contentContainerStyle={styles.body}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={KEYBOARD_DISMISS_MODE}
          >
            {options.imageSource ? (
              <Image source={options.imageSource} style={styles.picture} />
            ) : (
              <View
                style={[
                  styles.badge,
                  { backgroundColor: options.iconBackground ?? colors.transparentAccentColor },
                ]}
              >
                <Icon
                  name={options.icon ?? 'alert-circle'}
                  size={options.iconSize ?? vs(100)}
                  color={options.iconColor ?? accentColor}
                />
              </View>
            )}
            <View style={styles.texts}>
              <Text style={[styles.title, options.titleStyles]}>{title}</Text>
              <Text id={subtitleId} style={[styles.subtitle, options.subtitleStyles]}>
                {subtitle}
              </Text>
            </View>
            {input && (
              <View style={styles.input}>
                <RegInput
                  value={text}
                  onChangeText={setTyped}
                  error={typed === undefined || isAccepted ? undefined : input.validationError}
                  {...input.inputProps}
                />
              </View>
            )}
            <View style={styles.buttons}>
              {doNotShowAgain && (
                <PressableOpacity
                  style={styles.doNotShowAgain}
                  role="checkbox"
                  aria-checked={isTicked}
                  aria-label={translate('buttons').doNotShowAgaint}
                  onPress={() => {
                    doNotShowAgain.onPress?.();
                    setIsTicked(!isTicked);
                  }}
                >
                  <Checkbox checked={isTicked} scale={0.8} />
                  <Text style={styles.doNotShowAgainText}>{translate('buttons').doNotShowAgaint}</Text>
                </PressableOpacity>
              )}
              <SubmitButton
                title={primary?.text ?? translate('buttons').ok}
                onPress={pressPrimary}
                isActive={isAccepted}
                icon={primary?.icon}
                iconSize={vs(26)}
                iconColor={colors.whiteText}
                style={[styles.primary, primary?.buttonStyles]}
                titleStyle={[styles.buttonTitle, primary?.buttonTextStyles]}
              />
              {[secondary, tertiary].map(
                (button, index) =>
                  button && (
                    <SubmitButton
                      key={index}
                      title={button.text}
                      onPress={() => {
                        close();
                        button.onPress?.();
                      }}
                      style={[styles.further, button.buttonStyles]}
                      titleStyle={[
                        styles.buttonTitle,
                        index === 0 ? styles.secondaryTitle : styles.tertiaryTitle,
                        button.buttonTextStyles,
                      ]}
                    />
                  ),
              )}
            </View>
          </ScrollView>
        )}
        {!options.hideXButton && (
          <PressableOpacity
            style={styles.close}
            hitSlop={10}
            onPress={close}
            aria-label={translate('buttons').close}
          >
            <Icon name="x" size={vs(26)} color={colors.dark} />
          </PressableOpacity>
        )}
        {context ? <Text style={styles.context}>{`${alerts.context} ${context}`}</Text> : null}
      </View>
      <TapShield />
    </View>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isDarkTheme ? 'rgba(0, 0, 0, 0.85)' : '#00000075',
    },
    card: {
      maxHeight: '90%',
      alignItems: 'center',
      paddingHorizontal: hs(20),
      paddingVertical: vs(20),
      borderRadius: vs(16),
      backgroundColor: isDarkTheme ? colors.componentBackground : colors.background,
      borderWidth: isDarkTheme ? 1 : 0,
      borderColor: colors.softGrey,
    },
    close: { position: 'absolute', top: vs(20), right: hs(20) },
    scroll: { flexGrow: 0, width: '100%' },
    body: { alignItems: 'center' },
    picture: { marginTop: vs(40) },
    badge: {
      alignItems: 'center',
      justifyContent: 'center',
      width: hs(130),
      aspectRatio: 1,
      marginTop: hs(40),
      borderRadius: hs(65),
    },
    texts: { marginTop: vs(50) },
    title: {
      ...ROOM_FOR_TAILS,
      fontFamily: FONTS.bold,
      fontSize: vs(36),
      lineHeight: vs(38),
      textAlign: 'center',
      color: colors.text,
    },
    subtitle: {
      marginTop: vs(20),
      fontFamily: FONTS.book,
      fontSize: vs(18),
      lineHeight: vs(25),
      letterSpacing: vs(-0.23),
      textAlign: 'center',
      color: colors.dark,
    },
    input: { width: '100%', marginTop: vs(30) },
    buttons: { width: '100%', marginTop: vs(30) },
    doNotShowAgain: { flexDirection: 'row', alignItems: 'center', paddingVertical: vs(6), marginBottom: 10 },
    doNotShowAgainText: {
      marginLeft: hs(10),
      fontFamily: FONTS.book,
      fontSize: vs(16),
      color: colors.dark,
    },
    primary: { borderRadius: vs(8) },
    further: {
      marginTop: vs(10),
      borderRadius: vs(8),
      backgroundColor: isDarkTheme ? colors.slateGray : colors.whiteBackground,
    },
    buttonTitle: { textTransform: 'none' },
    secondaryTitle: { color: isDarkTheme ? colors.whiteText : colors.accentColor },
    tertiaryTitle: { color: colors.dark },
    context: {
      position: 'absolute',
      right: hs(20),
      bottom: vs(5),
      fontFamily: FONTS.book,
      fontSize: vs(8),
      color: colors.dark,
    },
  });
