import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { SubmitButton } from '@/components/controls/submit-button';
import { DisplaysTitle } from '@/components/displays/display-rows/displays-title';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { translate } from '@/strings/translate';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

interface AddDisplayHeroProps {
  /** The published picture; if undefined, the app's own. */
  imageUrl?: string;
  onPress: () => void;
}

/** Invites people without a display to add one. */
export function AddDisplayHero({ imageUrl, onPress }: AddDisplayHeroProps) {
  const { width } = useDebouncedWindowDimensions();
  return (
    <>
      <DisplaysTitle text={translate('playOn').experienceOnTV} />
      <View style={styles.box}>
        <Picture
          source={imageUrl || require('@/assets/display-with-qr.png')}
          contentFit={width > MAX_SCREEN_WIDTH ? 'contain' : 'cover'}
          style={styles.picture}
        />
        <SubmitButton
          title={translate('playOn').addTVDisplay}
          icon="add-new-display"
          onPress={onPress}
          style={styles.button}
          titleStyle={styles.buttonTitle}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', marginTop: 6 },
  picture: { width: '100%', height: 220, borderRadius: 10 },
  button: {
    alignSelf: 'center',
    marginTop: 20,
    paddingHorizontal: 20,
    width: '100%',
    maxWidth: MAX_SCREEN_WIDTH,
  },
  buttonTitle: { textTransform: 'none' },
});
