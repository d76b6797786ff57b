/*
 * Renders one centred sentence in which the names of the legal documents are links. The words come
 * from the translated sign-up texts, while the paths are fixed here and joined to the production
 * origin. A press opens the resulting page through the 'InnerBrowser' route, so the reader stays
 * inside the app's navigation.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { TextLink } from '@/components/basics/text/text-link';
import { WEB_ORIGINS } from '@/environment/settings';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** The terms that people accept by signing up. Links to the production pages in every environment. */
export function AuthPrivacyTerms() {
  const [styles] = useStyles(createStyles);
  const texts = translate('screens').signup;

  // A plain function rather than a component, so its result can sit inline between the words and
  // share this render's styles. The path is appended as it stands, with its leading slash.
  const link = (text: string, path: string) => (
    <TextLink
      onPress={() => NavigationService.navigate('InnerBrowser', { url: WEB_ORIGINS.prod + path })}
      style={styles.link}
    >
      {text}
    </TextLink>
  );

  return (
    <Text style={styles.text}>
      {texts.acceptText} {link(texts.terms, '/site/terms/')},{'\n'}
      {link(texts.policy, '/site/privacy/')}, {link(texts.cookiePolicy, '/welcome/cookies/')}, {texts.and}{' '}
      {link(texts.dmcaPolicy, '/welcome/dmca/')}.
    </Text>
  );
}

/**
 * The text is 320 wide, but maxWidth lets it shrink with a narrower parent.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    text: {
      alignSelf: 'center',
      width: 320,
      maxWidth: '100%',
      marginBottom: 24,
      textAlign: 'center',
      fontFamily: FONTS.medium,
      fontSize: 12,
      lineHeight: 20,
      color: colors.text,
    },
    link: { fontFamily: FONTS.bold, textDecorationLine: 'underline', color: colors.accentColor },
  });
