/*
 * Draws a row of buttons that lead to the service's social media profiles. On the web a press
 * opens the profile's page; elsewhere it tries the network's own app first and falls back to the
 * page in the built-in browser.
 */
import { Platform, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { SOCIAL_PROFILES } from '@/environment/settings';
import { openUrl } from '@/platform/links';
import { rememberPlace } from '@/routes/place';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

const { instagram, facebook, twitter } = SOCIAL_PROFILES;

/**
 * The literal types kept by "as const" let each name index the translated button texts. Facebook's
 * app link takes an id, while the other two take a user name.
 */
const PROFILES = [
  {
    name: 'instagram',
    icon: 'instagram',
    app: `instagram://user?username=${instagram.name}`,
    page: instagram.page,
  },
  { name: 'facebook', icon: 'facebook', app: `fb://profile/${facebook.id}`, page: facebook.page },
  { name: 'twitter', icon: 'Twiter', app: `twitter://user?screen_name=${twitter.name}`, page: twitter.page },
] as const;

async function open({ app, page }: (typeof PROFILES)[number]) {
  // These sites refuse to load in a frame.
  if (Platform.OS === 'web') return openUrl(page);
  // Taken before the await, since the person may have moved on by the time the app link fails.
  const here = rememberPlace();
  // A rejected app link, for example when no installed app handles the scheme, leads to the web
  // page. If here() returns nothing, the optional call skips that navigation.
  await openUrl(app).catch(() => here()?.navigate('InnerBrowser', { url: page }));
}

/** Links to the service's profiles on social media. */
export function Socials() {
  const [styles, , colors] = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {PROFILES.map((profile) => (
        <PressableOpacity key={profile.name} onPress={() => void open(profile)} style={styles.button}>
          <Icon name={profile.icon} size={28} color={colors.dark} />
          <Text style={styles.text}>{translate('buttons')[profile.name]}</Text>
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * Three buttons at their minimum width of 60 fill 180 of the 240, which leaves two gaps of 30. The
 * minimum height keeps the press area at least 44 high.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      width: 240,
      alignSelf: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginTop: 20,
    },
    button: { alignItems: 'center', gap: 4, minWidth: 60, minHeight: 44 },
    text: { fontFamily: FONTS.book, fontSize: 12, color: colors.dark },
  });
