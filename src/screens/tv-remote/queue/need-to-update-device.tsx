import { ScrollView, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

interface NeedToUpdateDeviceProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Replaces the queue if the TV app is too old to support it. */
export function NeedToUpdateDevice({ refreshing, onRefresh }: NeedToUpdateDeviceProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const { needToUpdateTitle, needToUpdateSubtitle } = translate('appleTVRemote');
  return (
    <ScrollView
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
    >
      <View style={styles.circle}>
        <Icon name="info" size={vs(70)} color={accentColor} />
      </View>
      <Text role="heading" style={styles.title}>
        {needToUpdateTitle}
      </Text>
      <Text style={styles.text}>{needToUpdateSubtitle}</Text>
    </ScrollView>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: vs(18), padding: 28 },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(130),
      height: vs(130),
      borderRadius: vs(65),
      backgroundColor: `${colors.accentColor}09`,
    },
    title: { fontFamily: FONTS.bold, fontSize: vs(20), textAlign: 'center', color: colors.title },
    text: {
      maxWidth: 440,
      fontFamily: FONTS.book,
      fontSize: vs(16),
      textAlign: 'center',
      color: colors.text,
    },
  });
