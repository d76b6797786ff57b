/*
 * Shows a round button that opens the page for creating a channel and hands it the context of the
 * current list. The button is positioned absolutely, so it takes no space in the layout and the
 * list has to leave room for it.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import type { AppContext } from '@/models/app-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT, hs, vs } from '@/theme/metrics';

/**
 * Serves as width and height, and half of it as the radius, which makes the square a circle.
 */
const SIZE = vs(64);

/** Floating button on a list of channels, whose context decides whether an artcast or a catalogue is created. */
export function CreateChannelButton({ context }: { context: AppContext }) {
  const [styles, , colors] = useStyles(createStyles);
  return (
    <PressableOpacity
      withDebounce
      aria-label={translate('createChannel').title}
      onPress={() => NavigationService.navigate('CreateChannel', { context })}
      style={styles.button}
    >
      <Icon name="add-to-a-playlist" size={vs(32)} color={colors.whiteText} />
    </PressableOpacity>
  );
}

/**
 * The bottom offset starts from the height of the collapsed player, so the button stays above it
 * with 10 more points between them.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      right: hs(14),
      bottom: COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT + 10,
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE,
      height: SIZE,
      borderRadius: SIZE / 2,
      backgroundColor: colors.accentColor,
      boxShadow: '0 5px 4px rgba(0, 0, 0, 0.2)',
    },
  });
