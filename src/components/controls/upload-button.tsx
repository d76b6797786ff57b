/*
 * A round upload button that, for people with a portfolio, widens into a bar with two targets. One
 * flag, isUnfolded, drives the width, the visibility of the options and the glyph, and transitions
 * animate the change. For everyone else the flag never changes and a press starts the upload at
 * once.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { uploadTo } from '@/actions/upload-to';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { isPortfolioAvailable } from '@/models/roles';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT } from '@/theme/metrics';

/**
 * SIZE is the height, the folded width and the width of the round button, so a folded bar has
 * exactly 60 - 60 = 0 left for the options.
 */
const SIZE = 60;
const MARGIN = 14;

/**
 * Floats in the lower right corner. People with a portfolio choose where to upload; all others upload to the vault.
 */
export function UploadAwButton({ withBottomInset = false }: { withBottomInset?: boolean }) {
  const [styles, , colors] = useStyles(createStyles);
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const hasPortfolio = useAppSelector(({ userData }) =>
    isPortfolioAvailable(userData.title, userData.organization_type),
  );
  // Only the round button unfolds the bar; it folds again on a second press or on a choice.
  const [isUnfolded, setIsUnfolded] = useState(false);
  const { toPortfolio, toVault } = translate('uploadArtwork');

  // Folds the bar before starting the upload, so it is closed when the person comes back to this
  // screen.
  const choose = (target: 'portfolio' | 'vault') => {
    setIsUnfolded(false);
    uploadTo(target);
  };

  // With the inset, a device that reports 34 gets 34, and one that reports 0 gets 20, so the
  // button never touches the edge. Otherwise it floats 10 above the space kept for the collapsed
  // player.
  const place = { bottom: withBottomInset ? bottom || 20 : COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT + 10 };
  // Keeps keyboards and screen readers out of the collapsed options.
  return (
    <View style={[styles.place, place]}>
      <Animated.View
        style={[styles.button, motion.moving, { width: isUnfolded ? width - 2 * MARGIN : SIZE }]}
      >
        {hasPortfolio && (
          <Animated.View
            inert={!isUnfolded}
            aria-hidden={!isUnfolded}
            style={[styles.choices, motion.moving, { opacity: isUnfolded ? 1 : 0 }]}
          >
            <Choice text={toPortfolio} onPress={() => choose('portfolio')} />
            <View style={styles.separator} />
            <Choice text={toVault} onPress={() => choose('vault')} />
            <View style={styles.separator} />
          </Animated.View>
        )}
        <PressableOpacity
          aria-label={translate('controls').uploadArt}
          aria-expanded={hasPortfolio ? isUnfolded : undefined}
          onPress={() => (hasPortfolio ? setIsUnfolded(!isUnfolded) : uploadTo('vault'))}
          style={styles.circle}
        >
          {(['upload-cloud', 'chevron-right'] as const).map((name) => {
            // Both glyphs stay mounted on top of each other, so one can shrink while the other
            // grows. Folded, the cloud gives false === false and shows; unfolded, the chevron
            // gives true === true.
            const isShown = (name === 'chevron-right') === isUnfolded;
            return (
              <Animated.View
                key={name}
                style={[styles.glyph, motion.moving, { transform: [{ scale: isShown ? 1 : 0 }] }]}
              >
                <Icon name={name} size={30} color={colors.whiteText} />
              </Animated.View>
            );
          })}
        </PressableOpacity>
      </Animated.View>
    </View>
  );
}

/**
 * Both options have flex 1 and share the space evenly. In a window 390 wide the bar is 390 - 28 =
 * 362; less the round button and two separators, 298 remain, or 149 each.
 */
function Choice({ text, onPress }: { text: string; onPress: () => void }) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={onPress} style={styles.choice}>
      <Text numberOfLines={1} style={styles.choiceText}>
        {text}
      </Text>
    </PressableOpacity>
  );
}

/**
 * Covers the bar's width, the options' opacity and the glyphs' scale with the same duration, so
 * the three changes run in step.
 */
const motion = css.create({
  moving: { transitionProperty: ['width', 'opacity', 'transform'], transitionDuration: '300ms' },
});

/**
 * The place spans the full width even while the button is folded; box-none lets touches beside the
 * button reach the page beneath. The content is aligned to the end, so the bar grows to the left
 * and the round button stays put. The glyphs are absolute, which lets them overlap in the centre
 * of the circle.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      right: MARGIN,
      left: MARGIN,
      alignItems: 'flex-end',
      pointerEvents: 'box-none',
    },
    button: {
      // Sheets and the widest screens are narrower than the window.
      maxWidth: '100%',
      height: SIZE,
      borderRadius: SIZE / 2,
      overflow: 'hidden',
      flexDirection: 'row',
      justifyContent: 'flex-end',
      backgroundColor: colors.accentColor,
      boxShadow: '0 4px 10px rgba(0, 0, 0, 0.3)',
    },
    choices: { flex: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
    choice: { flex: 1, height: SIZE, alignItems: 'center', justifyContent: 'center' },
    choiceText: { fontFamily: FONTS.medium, fontSize: 16, color: colors.whiteText },
    separator: { width: 2, height: 40, backgroundColor: colors.whiteText },
    circle: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
    glyph: { position: 'absolute' },
  });
