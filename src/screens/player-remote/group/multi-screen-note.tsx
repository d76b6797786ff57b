/*
 * Shows a card that explains the current multi-screen mode, with a link to the remote settings and
 * a close button. The mode comes from the device content in the store, so the text follows when
 * that changes. Closing is local state and touches neither the store nor the mode.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { TextLink } from '@/components/basics/text/text-link';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/**
 * Says whether the group's displays share one picture. Once closed, it stays hidden until the remote is opened again.
 */
export function MultiScreenNote() {
  const [styles, accentColor] = useStyles(createStyles);
  const content = useAppSelector(({ remote }) => remote.deviceContent);
  const [isClosed, setIsClosed] = useState(false);
  // Without content the mode is unknown, so nothing is claimed about it. This return must stay
  // below the hooks, which React needs to run in the same order on each render.
  if (!content || isClosed) return null;
  const texts = translate('screens.remote.multiScreenModeNote');

  // JSX drops the line break between the link and the text after it, so a space there has to come
  // from the translated strings.
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{texts.pleaseNote}:</Text>
      <Text style={styles.text}>{content.distributed ? texts.isOn : texts.isOff}</Text>
      <View style={styles.divider} />
      <Text style={styles.text}>
        <TextLink onPress={() => NavigationService.navigate('RemoteSettings')} style={styles.link}>
          {texts.clickHere}
        </TextLink>
        {texts.define}
      </Text>
      <PressableOpacity
        aria-label={translate('buttons').close}
        hitSlop={10}
        onPress={() => setIsClosed(true)}
        style={styles.close}
      >
        <Icon name="x" size={20} color={accentColor} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The right padding of 50 replaces the general 20 to keep text clear of the close button, which
 * takes up 12 + 30 = 42 from that edge and leaves a gap of 8. The button's radius of 15 is half
 * its size, which makes it a circle; change the two together.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      marginTop: 24,
      padding: 20,
      paddingRight: 50,
      borderRadius: 10,
      backgroundColor: colors.componentBackground,
    },
    title: {
      marginBottom: 6,
      fontFamily: FONTS.bold,
      fontSize: 14,
      textTransform: 'uppercase',
      color: colors.title,
    },
    text: { fontFamily: FONTS.book, fontSize: 15, lineHeight: 21, color: colors.text },
    divider: { width: 40, height: 1, marginVertical: 12, backgroundColor: colors.dustyGrey },
    link: { fontFamily: FONTS.medium, fontSize: 15, color: colors.accentColor },
    close: {
      position: 'absolute',
      top: 12,
      right: 12,
      alignItems: 'center',
      justifyContent: 'center',
      width: 30,
      height: 30,
      borderWidth: 1,
      borderRadius: 15,
      borderColor: colors.separator,
    },
  });
