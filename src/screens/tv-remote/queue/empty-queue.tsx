import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

/** In ms. A TV that was just paired gets its first queue within seconds, or not at all. */
const PATIENCE = 30_000;

interface EmptyQueueProps {
  isJustPaired: boolean;
  onAddArt: () => void;
}

export function EmptyTvQueue({ isJustPaired, onAddArt }: EmptyQueueProps) {
  const [styles] = useStyles(createStyles);
  const [isWaiting, setIsWaiting] = useState(isJustPaired);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const { pairingYourDisplay, noContentToPlay } = translate('appleTVRemote');

  return (
    <View style={styles.content}>
      {isWaiting && <Loader type="inline" />}
      <Text role="status" style={styles.text}>
        {isWaiting ? pairingYourDisplay : noContentToPlay}
      </Text>
      {!isWaiting && (
        <SubmitButton
          icon="plus"
          title={translate('buttons').addArt}
          onPress={onAddArt}
          style={styles.button}
        />
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: vs(18), paddingVertical: vs(60), paddingHorizontal: 28 },
    text: { fontFamily: FONTS.book, fontSize: vs(17), textAlign: 'center', color: colors.text },
    button: { width: '100%', maxWidth: 300 },
  });
