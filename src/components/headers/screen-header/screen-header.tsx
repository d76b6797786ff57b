/*
 * Turns the scroll offset of a list into the look of its header. Between 50 and 150 the large
 * title loses its height and slides behind the bar; between 150 and 200 the small title fades in.
 * Both animated styles read one shared value, so scrolling needs no React render. Only crossing
 * 150 changes React state, which decides which of the two titles is inert and hidden from screen
 * readers. The filters below don't collapse.
 */
import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { Filters, type FiltersProps } from '@/components/controls/filters/filters';
import type { AppContext } from '@/models/app-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, isIOS, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { BottomButton, type BottomButtonProps } from './bottom-button';

/**
 * The full height of the large title. Outside iOS it follows the system's font scale, for example
 * 56 * 1.5 = 84, read once when the module loads.
 */
const BIG_HEADER_HEIGHT = isIOS ? 66 : 56 * PixelRatio.getFontScale();
/**
 * Also the measure for the margin and paddings that keep the small title centred between the side
 * buttons.
 */
const BUTTON_WIDTH = vs(50);

/**
 * The filter props are optional because a header may have no filters. Props that ScreenHeader
 * doesn't name itself end up in BottomButton.
 */
interface ScreenHeaderProps
  extends Partial<Pick<FiltersProps, 'selectedFilter' | 'setSelectedFilter' | 'type'>>, BottomButtonProps {
  title: string;
  /** An empty string means that the count is still loading. */
  counter?: string;
  /** From `useHeaderScroll`. */
  scrollY?: SharedValue<number>;
  /** The list that the search buttons search; without it there are none. */
  context?: AppContext;
  /**
   * Undefined or empty, it renders no filter row and no margin for one.
   */
  filtersData?: FiltersProps['data'];
  /**
   * Its presence shows the right button and also changes how the small title is centred.
   */
  onRightButtonPress?: () => void;
  rightIconName?: IconName;
  /** Names the right button for screen readers. */
  rightButtonLabel?: string;
  /** In wide windows the list below is a centred column: aligns the large title with it. */
  isOverColumn?: boolean;
}

/**
 * The header of a list, in two forms: a large title that shrinks while the list scrolls, and a small one in the bar
 * that then replaces it.
 */
export function ScreenHeader({
  title,
  counter,
  scrollY,
  context,
  filtersData,
  selectedFilter,
  setSelectedFilter,
  type,
  onRightButtonPress,
  rightIconName = 'plus',
  rightButtonLabel,
  isOverColumn = false,
  ...bottomButton
}: ScreenHeaderProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  // Nothing writes to it, so a header without scrollY stays at 0, with its large title. It is
  // created in any case because hooks can't be conditional.
  const expanded = useSharedValue(0);
  const scroll = scrollY ?? expanded;
  // Reads the current offset, so a header that starts at COLLAPSED, 200, is right from its first
  // render.
  const [isCollapsed, setIsCollapsed] = useState(() => scroll.get() >= 150);

  useAnimatedReaction(
    () => scroll.get() >= 150,
    (isNow, was) => {
      // Crosses to the React thread only when the comparison flips: going from 140 to 160 sends
      // true once, going on to 180 sends nothing. On the first run there is no previous value, so
      // the state is sent once as well.
      if (isNow !== was) scheduleOnRN(setIsCollapsed, isNow);
    },
  );
  // Starts at 150, where the large title has no height left, so the two aren't visible together.
  // At 175 the opacity is 0.5, and at COLLAPSED it is exactly 1.
  const smallStyle = useAnimatedStyle(() => ({
    opacity: interpolate(scroll.get(), [150, 200], [0, 1], Extrapolation.CLAMP),
  }));
  const bigStyle = useAnimatedStyle(() => {
    // At an offset of 100 with a full height of 66, the height is 33 and the shift is -33. The
    // shrinking height pulls up what follows, while the shift moves the text, which keeps its own
    // full height, behind the bar.
    const height = interpolate(scroll.get(), [50, 150], [BIG_HEADER_HEIGHT, 0], Extrapolation.CLAMP);
    return { height, transform: [{ translateY: height - BIG_HEADER_HEIGHT }] };
  });

  // The same element goes into both titles, of which one is inert at a time. Without a context the
  // small title also gets narrower side padding.
  const search = context && <SearchButton context={context} />;

  return (
    <View style={styles.header}>
      <View style={[styles.bar, { paddingTop: top ? top + 10 : 20 }]}>
        <PressableOpacity
          aria-label={translate('buttons').back}
          hitSlop={10}
          onPress={NavigationService.back}
          style={styles.back}
        >
          <Icon name="chevron-left" size={vs(26)} color={accentColor} />
        </PressableOpacity>
        <Animated.View
          inert={!isCollapsed}
          aria-hidden={!isCollapsed}
          // Without a right button the title would be off-centre.
          style={[styles.small, !onRightButtonPress && styles.underBack, smallStyle]}
        >
          <View style={[styles.smallTexts, search && styles.besideSearch]}>
            <ScreenTitle numberOfLines={1} style={styles.smallTitle}>
              {title}
            </ScreenTitle>
            <View style={styles.counterLine}>
              {counter === '' ? (
                <Loader size={vs(64)} />
              ) : (
                <Text numberOfLines={1} style={styles.counter}>
                  {counter}
                </Text>
              )}
            </View>
          </View>
          <View style={styles.smallSearch}>{search}</View>
        </Animated.View>
        {onRightButtonPress && (
          <PressableOpacity
            aria-label={rightButtonLabel}
            hitSlop={10}
            onPress={onRightButtonPress}
            style={styles.right}
          >
            <Icon name={rightIconName} size={vs(26)} color={accentColor} />
          </PressableOpacity>
        )}
      </View>
      <Animated.View
        inert={isCollapsed}
        aria-hidden={isCollapsed}
        style={[styles.big, isOverColumn && styles.column, bigStyle]}
      >
        <View style={styles.bigTexts}>
          <ScreenTitle numberOfLines={1} ellipsizeMode="middle" style={styles.bigTitle}>
            {title}
          </ScreenTitle>
          <View style={styles.bigLine}>
            <Text numberOfLines={1} style={[styles.counter, styles.bigCounter]}>
              {counter}
            </Text>
            <BottomButton {...bottomButton} />
          </View>
        </View>
        {search}
      </Animated.View>
      {filtersData && filtersData.length > 0 && (
        <View style={styles.filters}>
          <Filters
            data={filtersData}
            selectedFilter={selectedFilter}
            setSelectedFilter={setSelectedFilter}
            type={type}
            context={context}
            contentContainerStyle={styles.chips}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Hands the context on as a route param, which ties the search screen to this list.
 */
function SearchButton({ context }: { context: AppContext }) {
  const [, , colors] = useStyles(createStyles);
  return (
    <PressableOpacity
      aria-label={translate('buttons').search}
      hitSlop={10}
      onPress={() => NavigationService.navigate('SearchByUserContent', { context })}
    >
      <Icon name="search" size={vs(26)} color={colors.text} />
    </PressableOpacity>
  );
}

/**
 * With a right button, the small title lies between two buttons of equal width. Without one,
 * underBack pulls it left by a button's width so that it spans the whole bar, and the zIndex of
 * the back button keeps that button on top. The small search button is absolute, so besideSearch
 * pads both sides equally to keep the text centred and clear of it. The fixed counterLine height
 * stops the larger loader from stretching the bar.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: { paddingBottom: vs(10), backgroundColor: colors.background },
    // The large title slides away under it.
    bar: {
      zIndex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: hs(20),
      backgroundColor: colors.background,
    },
    back: { zIndex: 1, width: BUTTON_WIDTH },
    small: { flex: 1, justifyContent: 'center' },
    underBack: { marginLeft: -BUTTON_WIDTH },
    smallTexts: { alignItems: 'center', paddingHorizontal: BUTTON_WIDTH / 2 },
    besideSearch: { paddingHorizontal: BUTTON_WIDTH },
    smallTitle: { fontFamily: FONTS.bold, fontSize: vs(16), color: colors.title },
    smallSearch: { position: 'absolute', right: 0 },
    counterLine: { height: vs(20), justifyContent: 'center' },
    counter: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.subtitle },
    right: { width: BUTTON_WIDTH, alignItems: 'flex-end' },
    big: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: hs(20) },
    bigTexts: { flex: 1, height: BIG_HEADER_HEIGHT, justifyContent: 'center' },
    bigTitle: { fontFamily: FONTS.bold, fontSize: isIOS ? vs(36) : vs(30), color: colors.title },
    column: { width: '100%', maxWidth: MAX_SCREEN_WIDTH, alignSelf: 'center' },
    bigCounter: { flexShrink: 1 },
    bigLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    filters: { marginTop: vs(10) },
    chips: { paddingHorizontal: hs(16) },
  });
