/*
 * Shows a work's picture beside the buttons for deleting the work and changing its file. The
 * buttons are built at each render from the callbacks that were passed in, and pressing one does
 * nothing beyond calling its callback.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import type { Artwork } from '@/models/artwork';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { formatArtwork } from '@/view-models/artwork';

interface ImageBoxProps {
  artwork: Artwork;
  /** Without it, the work can't be deleted. */
  onDelete?: () => void;
  /**
   * Required, unlike `onDelete`: this button is there for everyone who can open the form.
   */
  onChangeFile: () => void;
}

export function ImageBox({ artwork, onDelete, onChangeFile }: ImageBoxProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const texts = translate('editArtwork');
  // Without `onDelete` the first entry is undefined and the filter removes it, which leaves one
  // button. `as const` keeps the icon names as literals instead of widening them to any string.
  // The icon is also the React key below, so a further button needs an icon of its own.
  const buttons = [
    onDelete && ({ icon: 'delete', text: texts.delete, onPress: onDelete } as const),
    { icon: 'image', text: texts.changeFile, onPress: onChangeFile } as const,
  ].filter((button) => button !== undefined);
  return (
    <View style={styles.row}>
      <Picture
        alt={artwork.title}
        source={formatArtwork(artwork).image}
        contentFit="cover"
        style={styles.picture}
      />
      <View style={styles.buttons}>
        {buttons.map(({ icon, text, onPress }) => (
          <PressableOpacity key={icon} onPress={onPress} style={styles.button}>
            <Icon name={icon} size={32} color={accentColor} />
            <Text style={styles.text}>{text}</Text>
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}

/**
 * The picture takes the width that the buttons leave and gets its height from the ratio: a width
 * of 177 gives a height of 100. The border is for the dark theme only; in the light one the spread
 * of false adds nothing.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    picture: {
      flex: 1,
      aspectRatio: 1.77,
      borderRadius: 4,
      ...(isDarkTheme && { borderWidth: 1, borderColor: colors.separator }),
    },
    buttons: { gap: 12 },
    button: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 40 },
    text: { fontFamily: FONTS.medium, fontSize: 15, color: colors.accentColor },
  });
