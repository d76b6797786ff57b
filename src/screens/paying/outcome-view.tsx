import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

interface OutcomeViewProps {
  /** Undefined shows a loader. */
  icon?: IconName;
  title: string;
  text: string;
}

/** The result of a purchase, centred on its screen. */
export function OutcomeView({ icon, title, text }: OutcomeViewProps) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <>
      <View style={styles.circle}>
        {icon ? <Icon name={icon} size={78} color={accentColor} /> : <Loader size="small" />}
      </View>
      <ScreenTitle style={styles.title}>{title}</ScreenTitle>
      <Text aria-live="polite" style={styles.text}>
        {text}
      </Text>
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    circle: {
      width: 130,
      height: 130,
      borderRadius: 65,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.transparentAccentColor,
    },
    title: { fontFamily: FONTS.bold, fontSize: 24, textAlign: 'center', color: colors.title },
    text: { fontFamily: FONTS.book, fontSize: 16, textAlign: 'center', color: colors.text },
  });
