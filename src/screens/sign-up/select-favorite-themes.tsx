/*
 * Shows a grid of themes to pick from and saves the selection, either as a step of the sign-up or
 * as a page of its own. Loading fills the store with the themes and returns the initial selection;
 * from then on the grid reads the store, while the selection lives in this component until it is
 * saved. After saving, fromSignup decides between going on to the next step and going back.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Shade } from '@/components/basics/shade';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { AuthHeader } from '@/components/headers/header/auth-header';
import { LongList } from '@/components/lists/long-list';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useKeptPlace } from '@/components/lists/use-kept-place';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useOneRun } from '@/hooks/use-one-run';
import { useSignUpStep } from '@/hooks/use-sign-up-step';
import {
  ANALYTICS_EVENTS_PROPERTIES,
  ANALYTICS_USER_PROPERTIES,
  SIGN_UP_ACTIONS,
  SIGN_UP_SCREENS,
} from '@/messaging/analytics/names';
import { isNotificationPermissionsGranted } from '@/messaging/push/registration';
import type { ArtTheme } from '@/models/theme';
import { changeUserProperties } from '@/platform/analytics';
import { showShortToast } from '@/platform/short-toast';
import { type Place, rememberPlace } from '@/routes/place';
import { useParams } from '@/routes/use-params';
import { waitInSignUp } from '@/screens/onboarding/wait-in-sign-up';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getParamsForColumns, MAX_MEMBER_CARD_WIDTH, MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { loadThemesToStartWith, MIN_THEMES, prepareHome, saveThemes } from './favorite-themes';
import { ThemeCard } from './theme-card';

const GRID_PADDING = 10;

export function SelectFavoriteThemes() {
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const { width } = useDebouncedWindowDimensions();
  // Without params the screen acts as a page outside the sign-up, with no back button in the
  // header.
  const { fromSignup = false, provider = '', backButton = false } = useParams('SelectFavoriteThemes');
  const log = useSignUpStep({ screenName: SIGN_UP_SCREENS.SUGGESTED_GENRES, provider });
  const themes = useAppSelector(({ artMetadata }) => artMetadata.themes);
  // Undefined means still loading and shows the loader. An empty array means loaded with nothing
  // selected, so the two must not be mixed up.
  const [selection, setSelection] = useState<ArtTheme[]>();
  const { isRunning: isSaving, run } = useOneRun();
  const { isWideScreen, numberOfColumns } = getParamsForColumns(width, MAX_MEMBER_CARD_WIDTH);
  const columns = isWideScreen ? numberOfColumns : 2;
  // The padding is taken off on both sides before the split: at a width of 390 with 2 columns,
  // (390 - 20) / 2 gives cards of 185.
  const cardWidth = (width - 2 * GRID_PADDING) / columns;
  const list = useKeptPlace<ArtTheme>(columns);

  // The void makes the effect return undefined; React would take a returned promise for a cleanup
  // function.
  useEffect(() => void loadThemesToStartWith().then(setSelection), []);

  // All hooks stand above this return, so their order is the same while loading and afterwards.
  // Below it the selection is known to be an array.
  if (!selection) {
    return (
      <View style={styles.screen}>
        <Loader />
      </View>
    );
  }

  // Clearing the selection first brings the loader back until the new attempt has finished.
  // Offered by the empty list, when the store has no themes.
  const reload = () => {
    setSelection(undefined);
    void loadThemesToStartWith().then(setSelection);
  };

  // Filters the theme out and compares lengths to learn whether it was selected. With 1, 2 and 3
  // selected, toggling 2 leaves two others, fewer than three, so it is dropped; toggling 4 leaves
  // all three, so it is appended. A theme therefore can't be in the selection twice.
  const toggle = (theme: ArtTheme) => {
    const others = selection.filter(({ id }) => id !== theme.id);
    setSelection(others.length < selection.length ? others : [...selection, theme]);
  };

  // Ends this step of the sign-up. prepareHome catches its own failures, so a layout that can't be
  // read doesn't stop the way forward.
  const leadOn = async (here: Place) => {
    // The layout tells whether the welcome screen comes next.
    await waitInSignUp(prepareHome());
    // Skips the step about notifications if the permission has already been granted.
    const next = (await isNotificationPermissionsGranted()) ? 'SelectingArtsLoader' : 'Notifications';
    // Replaces this screen instead of stacking the next on it, so going back doesn't return here.
    // If here() yields nothing, no navigation takes place.
    here()?.replace(next, { provider, fromSignup: true });
  };

  // Started through run, whose isRunning shows as the button's loading state. In the sign-up, a
  // failed save shows a toast and the flow still goes on; outside it, the screen closes in both
  // cases, with a toast that tells which one it was.
  const save = async () => {
    const names = selection.map(({ name }) => name);
    changeUserProperties({ set: { [ANALYTICS_USER_PROPERTIES.FOLLOWED_GENRES]: names } });
    // Taken before the first await, so that the later navigation refers to the place where the
    // button was pressed, even if the user has moved on meanwhile.
    const here = rememberPlace();
    const isSaved = await saveThemes(selection);
    if (!isSaved) showShortToast(translate('alerts').someErrorHappened);
    else if (!fromSignup) showShortToast(translate('modal').inquireSent);

    if (fromSignup) {
      log(SIGN_UP_ACTIONS.NEXT, { [ANALYTICS_EVENTS_PROPERTIES.ORIGIN]: names });
      await leadOn(here);
    } else {
      here()?.back();
    }
  };

  // If fewer could be loaded, all of them are enough.
  const isEnough = selection.length >= Math.min(MIN_THEMES, themes.length);

  // The button's label, colour and active state all follow isEnough: with 12 themes loaded it
  // takes 3 selected ones, with 2 loaded it takes both.
  return (
    <View style={styles.screen}>
      <AuthHeader title={translate('screens').signup.title} backButton={backButton} />
      <LongList
        ref={list}
        data={themes}
        numColumns={columns}
        keyExtractor={({ id }) => `theme - ${id}`}
        contentContainerStyle={styles.grid}
        ListHeaderComponent={
          <Text role="heading" numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
            {translate('menu').selectGenres}
          </Text>
        }
        ListEmptyComponent={<ScreenLoadFailure isPartOfScreen onRetry={reload} />}
        renderItem={({ item }) => (
          <View key={item.id} style={styles.cell}>
            <ThemeCard
              data={item}
              isSelected={selection.some(({ id }) => id === item.id)}
              onPress={() => toggle(item)}
              cardWidth={cardWidth}
            />
          </View>
        )}
      />
      {isDarkTheme && (
        <Shade colors={['#00000000', '#000000', '#000000']} locations={[0, 0.61, 1]} style={styles.shade} />
      )}
      <View style={[styles.footer, { paddingBottom: bottom + 10 }]}>
        <SubmitButton
          title={isEnough ? translate('buttons').continue : translate('buttons').selectThreeOrMore}
          isActive={isEnough}
          loading={isSaving}
          onPress={() => run(save)}
          indicatorColor={colors.blackBackground}
          style={[styles.button, isEnough ? styles.activeButton : styles.inactiveButton]}
          titleStyle={styles.buttonTitle}
        />
      </View>
    </View>
  );
}

/**
 * The footer floats over the grid, whose bottom padding of 200 lets the last cards scroll clear of
 * it. With box-none the footer's own area passes touches through to the cards behind, while the
 * button still receives its presses.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    cell: { paddingBottom: 30 },
    grid: { paddingHorizontal: GRID_PADDING, paddingBottom: 200 },
    title: {
      alignSelf: 'center',
      maxWidth: MAX_SCREEN_WIDTH,
      marginTop: 20,
      marginBottom: 30,
      marginHorizontal: 40,
      textAlign: 'center',
      fontFamily: FONTS.bold,
      fontSize: 28,
      lineHeight: 36,
      color: colors.title,
    },
    shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '30%' },
    footer: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      alignItems: 'center',
      paddingTop: 10,
      paddingHorizontal: 20,
      pointerEvents: 'box-none',
    },
    button: { width: '100%', maxWidth: MAX_SCREEN_WIDTH - 40, borderRadius: 10 },
    activeButton: { backgroundColor: isDarkTheme ? colors.whiteBackground : colors.accentColor },
    inactiveButton: { backgroundColor: colors.neutralDark },
    buttonTitle: {
      textTransform: 'capitalize',
      color: isDarkTheme ? colors.blackBackground : colors.whiteText,
    },
  });
