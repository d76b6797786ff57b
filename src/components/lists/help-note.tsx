import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { TextLink } from '@/components/basics/text/text-link';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

/** Shown at the end of a list once all of it has loaded. */
export function HelpNote({ marginTop = 20 }: { marginTop?: number }) {
  const [styles, accentColor] = useStyles(createStyles);
  const { haveQuestion, exploreCenter } = translate('helpNote');
  return (
    <View style={[styles.row, { marginTop }]}>
      <Icon name="help" size={24} color={accentColor} />
      <Text style={styles.text} numberOfLines={2} ellipsizeMode="middle">
        {haveQuestion}{' '}
        <TextLink style={styles.link} onPress={() => NavigationService.navigate('FAQ')}>
          {exploreCenter}
        </TextLink>
      </Text>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      paddingHorizontal: 20,
    },
    text: { flexShrink: 1, fontFamily: FONTS.light, fontSize: vs(16), color: colors.accentColor },
    link: { textDecorationLine: 'underline' },
  });
