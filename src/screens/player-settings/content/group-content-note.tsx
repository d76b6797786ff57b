/*
 * Renders a fixed note of two paragraphs from translated fragments with the display and group
 * names set between them; it holds no state and offers no action.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/**
 * Either name may be undefined; the defaults then turn it into an empty pair of quotes instead of
 * the word "undefined".
 */
interface GroupContentNoteProps {
  groupName: string | undefined;
  displayName: string | undefined;
}

/** Members of a group show the group's content, so there is nothing to choose. */
export function GroupContentNote({ groupName = '', displayName = '' }: GroupContentNoteProps) {
  const [styles] = useStyles(createStyles);
  const texts = translate('screens.remote.displayInGroupContantNote');
  // Both name elements are used in each paragraph. JSX drops the line breaks between the pieces,
  // so any space around a name has to come from the translated fragments.
  const display = <Text style={styles.name}>{`"${displayName}"`}</Text>;
  const group = <Text style={styles.name}>{`"${groupName}"`}</Text>;
  return (
    <View style={styles.note}>
      <Text style={styles.title}>{`${texts.pleaseNote}:`}</Text>
      <Text style={styles.text}>
        {display}
        {texts.partOf}
        {group}
        {texts.manageSingle}
      </Text>
      <View style={styles.line} />
      <Text style={styles.text}>
        {texts.selectGroupOrRemove}
        {display}
        {texts.displayFrom}
        {group}
        {texts.group}
      </Text>
    </View>
  );
}

/**
 * A name changes only the font family, as it sits inside a paragraph with the text style.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    note: { gap: 12, margin: 20, padding: 16, borderRadius: 10, backgroundColor: colors.componentBackground },
    title: {
      fontFamily: FONTS.bold,
      fontSize: 15,
      textTransform: 'uppercase',
      color: colors.title,
    },
    text: { fontFamily: FONTS.book, fontSize: 15, lineHeight: 22, color: colors.text },
    name: { fontFamily: FONTS.bold },
    line: { width: 40, height: 1, backgroundColor: colors.easyGrey },
  });
