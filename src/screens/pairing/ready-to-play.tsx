import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { pairDisplay } from '@/actions/displays/pair-display';
import { getSubscribedArtcasts } from '@/api/own-content';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Shade } from '@/components/basics/shade';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { AtmosphereCard } from '@/components/cards/channel-card/atmosphere-card';
import { SubmitButton } from '@/components/controls/submit-button';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useOneRun } from '@/hooks/use-one-run';
import { useRead } from '@/hooks/use-read';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace } from '@/routes/place';
import type { DeviceParams } from '@/routes/route-params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSubscribedArtcasts } from '@/store/my-area';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getParamsForColumns, MAX_MEMBER_CARD_WIDTH, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { ConfettiBackground, FallingConfetti } from './confetti';
import { takePendingPairing } from './pending-pairing';

/** Loads the followed artcasts: for a new member, nothing else has done so yet. */
function useFollowedArtcasts() {
  const dispatch = useAppDispatch();
  const artcasts = useAppSelector(({ myArea }) => myArea.subscribedArtcasts);
  const [isLoading, setIsLoading] = useState(true);
  useRead('artcasts', getSubscribedArtcasts, (list) => {
    if (list) dispatch(setSubscribedArtcasts(list));
    setIsLoading(false);
  });
  return { artcasts: artcasts.filter(({ subscription_type }) => subscription_type !== 'auto'), isLoading };
}

/** Last step of the sign-up: the followed artcasts, and how to see them on a screen. */
export function ReadyToPlay() {
  const [styles] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const { width } = useDebouncedWindowDimensions();
  const { artcasts, isLoading } = useFollowedArtcasts();
  const { isWideScreen, numberOfColumns, columnWidth } = getParamsForColumns(width, MAX_MEMBER_CARD_WIDTH);
  const columns = isWideScreen ? numberOfColumns : 2;
  const cardWidth = isWideScreen ? columnWidth : (width - 60) / 2;

  return (
    <View style={styles.screen}>
      <ConfettiBackground />
      <FlatList
        key={columns}
        // Nothing in the list can be focused, so the list itself must be, to scroll with the keyboard.
        tabIndex={0}
        data={artcasts}
        numColumns={columns}
        keyExtractor={({ id }) => `artcast-${id}`}
        renderItem={({ item }) => (
          <AtmosphereCard
            data={item}
            cardWidth={cardWidth}
            isSelected
            hideDescription
            showIndustry
            disabled
          />
        )}
        ListHeaderComponent={<Headline />}
        ListEmptyComponent={isLoading ? <Loader /> : null}
        columnWrapperStyle={[styles.row, isWideScreen && styles.centered]}
        contentContainerStyle={[styles.list, { paddingTop: top + 30 }]}
      />
      <FallingConfetti />
      <Buttons />
    </View>
  );
}

function Headline() {
  const [styles, , colors] = useStyles(createStyles);
  const { title1, title3 } = translate('readyToPlay');
  return (
    <View style={styles.headline}>
      <View style={styles.circle}>
        <Icon name="display-no-play" size={50} color={colors.whiteText} />
        <Text style={styles.resolution}>4K</Text>
      </View>
      <ScreenTitle style={styles.title}>{title1}</ScreenTitle>
      <Text style={styles.note}>{title3}</Text>
    </View>
  );
}

function Buttons() {
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const [waiting, setWaiting] = useState<DeviceParams | 'none'>();
  const { isRunning: isPairing, run } = useOneRun();
  useEffect(() => void takePendingPairing().then((display) => setWaiting(display ?? 'none')), []);
  if (!waiting) return null;

  const play = async () => {
    if (waiting === 'none') return NavigationService.navigate('AddDisplay');
    const here = rememberPlace();
    const { deviceId = '', shortSecret = '', deviceName, deviceType } = waiting;
    const display = await pairDisplay(
      { id: deviceId, code: shortSecret, name: deviceName, type: deviceType },
      here,
    );
    const way = here();
    if (display && !way) showShortToast(translate('toastMessages').pairedSuccessfully);
    // Pairing by hand may still work.
    if (!display) return way?.navigate('AddDisplay');
    way?.back();
    way?.navigate('ScreenIsConnected');
  };

  const onDark = {
    titleStyle: { color: colors.black },
    iconColor: colors.black,
    indicatorColor: colors.black,
  };
  const { playIn4k, browseMoreArt } = translate('buttons');
  return (
    <>
      {isDarkTheme && (
        <Shade colors={['#00000000', '#000000', '#000000']} locations={[0, 0.61, 1]} style={styles.fade} />
      )}
      <View style={[styles.buttons, { paddingBottom: bottom || 10 }]}>
        <View style={styles.column}>
          <SubmitButton
            title={playIn4k}
            icon="send-to-screen"
            iconSize={26}
            loading={isPairing}
            onPress={() => run(play)}
            {...(isDarkTheme && { ...onDark, style: styles.white })}
          />
          {waiting === 'none' && (
            <SubmitButton title={browseMoreArt} onPress={NavigationService.back} style={styles.neutral} />
          )}
        </View>
      </View>
    </>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    list: { paddingHorizontal: 20, paddingBottom: 200 },
    row: { gap: 20, marginBottom: 20 },
    centered: { justifyContent: 'center' },
    headline: { alignItems: 'center', gap: 12, paddingVertical: 30 },
    circle: {
      width: 81,
      height: 81,
      borderRadius: 41,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.accentColor,
    },
    resolution: {
      position: 'absolute',
      top: 26,
      fontFamily: FONTS.bold,
      fontSize: 18,
      color: colors.whiteText,
    },
    title: { fontFamily: FONTS.bold, fontSize: vs(32), textAlign: 'center', color: colors.title },
    note: { fontFamily: FONTS.boldItalic, fontSize: 14, color: colors.text },
    fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '30%' },
    buttons: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      paddingTop: 12,
      paddingHorizontal: 20,
      backgroundColor: isDarkTheme ? 'transparent' : colors.background,
    },
    column: { gap: 12, width: '100%', maxWidth: MAX_SCREEN_WIDTH, marginHorizontal: 'auto' },
    white: { backgroundColor: colors.whiteBackground },
    neutral: { backgroundColor: colors.neutralDark },
  });
