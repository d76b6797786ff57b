/*
 * Shows a message in a rounded banner with an icon and, on request, a link at its end. It keeps no
 * state, so the banner stays until the owner clears `text`. `note` switches the role and the
 * colours together.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { TextLink } from '@/components/basics/text/text-link';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';

interface AuthErrorProps {
  /** Renders nothing without it. */
  text?: string;
  /** A link after the text. */
  touchableText?: string;
  /**
   * The link needs both this and `touchableText`; one without the other shows no link.
   */
  onPress?: () => void;
  /** A success message instead of an error. */
  note?: boolean;
}

/**
 * Fixed for both themes, like the dark text on the banner.
 */
const NOTE_COLOR = '#3FBBA8';
const NOTE_BACKGROUND = '#F2FBFA';

/** Banner of an account form, with an error or a success message. */
export function AuthError({ text, touchableText, onPress, note = false }: AuthErrorProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // Has to stay below the hook, since React needs the same hooks in each render. An empty string
  // counts as no text.
  if (!text) return null;
  const color = note ? NOTE_COLOR : accentColor;
  // An `alert` is announced at once, while a `status` waits for a pause. The explicit space before
  // the link is needed because JSX drops line breaks between elements.
  return (
    <View role={note ? 'status' : 'alert'} style={[styles.banner, note && styles.note]}>
      <Icon name="alert-circle" size={22} color={color} />
      <Text style={styles.text}>
        {text}
        {touchableText && onPress ? (
          <>
            {' '}
            <TextLink onPress={onPress} style={[styles.link, { color }]}>
              {touchableText}
            </TextLink>
          </>
        ) : null}
      </Text>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginBottom: 8,
      paddingVertical: 12,
      paddingHorizontal: 14,
      borderRadius: 5,
      backgroundColor: colors.authErrorBackground,
    },
    note: { backgroundColor: NOTE_BACKGROUND },
    // The banner is light in both themes.
    text: {
      flex: 1,
      fontFamily: FONTS.book,
      fontSize: 14,
      lineHeight: 20,
      color: BASE_COLORS.blackText,
    },
    link: { fontFamily: FONTS.medium },
  });
