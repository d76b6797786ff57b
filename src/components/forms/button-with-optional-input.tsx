/*
 * Renders a large pressable row with an optional icon, subtitle and arrow, and on request a
 * required text field below it. It keeps no state: highlight, selection and the field's text come
 * from the owner, and presses and typing go back through callbacks. Row and field are siblings in
 * a fragment, so the parent's layout places them, and `containerStyles` reaches only the row.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ModalInput } from '@/components/forms/form/modal-input';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

interface ButtonWithOptionalInputProps {
  title?: string;
  /**
   * Joined to the title for screen readers: `Print` and `On paper` are read as `Print, On paper`.
   * A missing part leaves no stray comma.
   */
  subtitle?: string;
  icon?: IconName;
  /**
   * Goes through a debounce of 1000 ms, so don't count on quick repeated taps arriving one by one.
   */
  onPress?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
  /** Shows a field below the row for an answer in the person's own words. */
  isInputVisible?: boolean;
  /**
   * The owner has to update this from `onInputChangeText`. Without that callback the typed text
   * goes nowhere.
   */
  inputValue?: string;
  onInputChangeText?: (text: string) => void;
  /** Called when the field's editor opens and closes. */
  setIsModalInputInFullscreen?: (isOpen: boolean) => void;
  withRightArrow?: boolean;
  /**
   * Changes the colours only. `isSelected` isn't derived from it, so a choice has to set both.
   */
  isHighlighted?: boolean;
  /** For screen readers, when several buttons form one choice. */
  isSelected?: boolean;
  disabled?: boolean;
}

/**
 * Computed once, when the module loads, and shared by the icon and the arrow.
 */
const ICON_SIZE = vs(26);
/**
 * Limits what can be typed into the field.
 */
const MAX_ANSWER_LENGTH = 100;

/** One of a few large choices. */
export function ButtonWithOptionalInput({
  title,
  subtitle,
  icon,
  onPress,
  containerStyles,
  isInputVisible = false,
  inputValue,
  onInputChangeText = () => {},
  setIsModalInputInFullscreen,
  withRightArrow = false,
  isHighlighted = false,
  isSelected,
  disabled = false,
}: ButtonWithOptionalInputProps) {
  const [styles] = useStyles(createStyles);
  // `Icon` takes a colour instead of a style, so the colour is read from the styles. This keeps
  // the icon and the arrow in step with the highlighted text.
  const iconColor = (isHighlighted ? styles.highlightedText : styles.icon).color;

  // Undefined and false differ for `isSelected`: undefined makes a plain button, false an
  // unchecked checkbox. The field is mounted only while it is visible, so `autoFocus` applies anew
  // each time it appears.
  return (
    <>
      <PressableOpacity
        role={isSelected === undefined ? 'button' : 'checkbox'}
        aria-checked={isSelected}
        aria-label={[title, subtitle].filter(Boolean).join(', ')}
        onPress={onPress}
        disabled={disabled}
        withDebounce
        debounceDeley={1000}
        style={[
          styles.row,
          isHighlighted && styles.highlighted,
          disabled && styles.disabled,
          containerStyles,
        ]}
      >
        {icon && <Icon name={icon} size={ICON_SIZE} color={iconColor} />}
        <View style={styles.texts}>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.title, isHighlighted && styles.highlightedText]}
          >
            {title}
          </Text>
          {subtitle && (
            <Text style={[styles.subtitle, isHighlighted && styles.highlightedText]}>{subtitle}</Text>
          )}
        </View>
        {withRightArrow && <Icon name="chevron-right" size={ICON_SIZE} color={iconColor} />}
      </PressableOpacity>
      {isInputVisible && (
        <ModalInput
          autoFocus
          required
          title={translate('placeholders').enterDifferentValue}
          value={inputValue}
          onChangeText={onInputChangeText}
          setIsInputInFullscreen={setIsModalInputInFullscreen}
          height={null}
          maxLength={MAX_ANSWER_LENGTH}
          autoCapitalize="none"
          autoCorrect={false}
          containerStyles={styles.input}
        />
      )}
    </>
  );
}

/**
 * `highlighted` and `highlightedText` form a pair in each theme: `black` on `whiteBackground` in
 * the dark one, `whiteText` on `accentColor` in the light one. Change them together, or the text
 * may lose its contrast.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      paddingHorizontal: hs(20),
      paddingVertical: vs(12),
      borderRadius: 10,
      backgroundColor: isDarkTheme ? colors.componentBackground : colors.softWarmGrey,
    },
    highlighted: { backgroundColor: isDarkTheme ? colors.whiteBackground : colors.accentColor },
    disabled: { opacity: 0.5 },
    icon: { color: isDarkTheme ? colors.whiteText : colors.black },
    texts: { flex: 1, gap: vs(4), marginVertical: vs(2) },
    title: { fontFamily: FONTS.medium, fontSize: vs(18), letterSpacing: -0.2, color: colors.title },
    subtitle: {
      fontFamily: FONTS.book,
      fontSize: vs(14),
      lineHeight: vs(19),
      color: isDarkTheme ? colors.text : colors.darkGrey,
    },
    highlightedText: { color: isDarkTheme ? colors.black : colors.whiteText },
    input: { marginTop: vs(20), marginHorizontal: hs(20) },
  });
