/*
 * Shows a picture, a short explanation and a button that leads to the app's settings, below a
 * cross that closes the view. It holds no state and checks no permission itself: the parent
 * decides when to render it and hands in `onClose`. The settings button doesn't call `onClose`, so
 * the view stays until the parent renders something else in its place.
 */
import { StyleSheet, View } from 'react-native';

import { showAppSettings } from '@/actions/show-app-settings';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Replaces the camera's picture while the app has no permission for it. */
export function NoPermission({ onClose }: { onClose: () => void }) {
  // The skipped second entry is the accent colour. `colors` is needed besides the styles because
  // the icon takes its colour as a prop.
  const [styles, , colors] = useStyles(createStyles);
  const { noPermissionTitle, noPermissionSubtitle } = translate('alerts');
  return (
    <View style={styles.window}>
      <PressableOpacity
        aria-label={translate('buttons').close}
        onPress={onClose}
        hitSlop={10}
        style={styles.close}
      >
        <Icon name="x" size={26} color={colors.text} />
      </PressableOpacity>
      <Picture
        source={require('@/assets/camera-permission.png')}
        contentFit="contain"
        style={styles.picture}
      />
      <Text role="heading" style={styles.title}>
        {noPermissionTitle}
      </Text>
      <Text style={styles.text}>{noPermissionSubtitle}</Text>
      <SubmitButton
        title={translate('buttons').changeSettings}
        onPress={() => void showAppSettings()}
        style={styles.button}
        withDebounce
      />
    </View>
  );
}

/**
 * The window centres its children; the cross and the button step out of that with an `alignSelf`
 * of their own. The picture's height follows from its width: 220 / 1.5, about 147.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    window: { alignItems: 'center', gap: 14, paddingVertical: 20 },
    close: { alignSelf: 'flex-end' },
    picture: { width: 220, aspectRatio: 1.5 },
    title: { fontFamily: FONTS.bold, fontSize: 20, textAlign: 'center', color: colors.title },
    text: { fontFamily: FONTS.book, fontSize: 15, textAlign: 'center', color: colors.text },
    button: { alignSelf: 'stretch', marginTop: 10 },
  });
