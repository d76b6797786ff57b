import { useNavigation, useRoute } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { awaitDisplay } from '@/actions/displays/await-display';
import { pairDisplay, type DisplayToPair } from '@/actions/displays/pair-display';
import { oneAtATime } from '@/actions/timing/one-at-a-time';
import { Loader } from '@/components/basics/loader/loader';
import { IsScreenShown } from '@/components/basics/text/screen-title';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { logPairDisplay, logPairedDisplaySuccessfully } from '@/messaging/analytics/display-events';
import { DISPLAY_ORIGINS, PAIR_METHODS } from '@/messaging/analytics/names';
import { detectTVType } from '@/models/display-platforms';
import { toLatinDigits } from '@/models/typed-numbers';
import { useKeptFocus } from '@/platform/focus';
import { showShortToast } from '@/platform/short-toast';
import { closePage } from '@/routes/close-routes';
import { rememberPlace } from '@/routes/place';
import type { DeviceParams } from '@/routes/route-params';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { goToPairedDisplay } from './go-to-paired-display';
import { IdSlide, OtherSlide, QrSlide } from './slides';

export function AddDisplay() {
  const [styles] = useStyles(createStyles);
  const navigation = useNavigation();
  const route = useRoute();
  const params = useParams('AddDisplay');
  const { deviceParams, sendContentToDevice, isFromPlayOn = false, context } = params;
  /** Ids of the displays being paired: a link can add another one before the response. */
  const [pending, setPending] = useState<string[]>([]);
  const [pairOnce] = useState(oneAtATime);
  const [typed, setTyped] = useState({ id: '', code: '' });

  const pairNow = async (display: DisplayToPair, method: string) => {
    const { id } = display;
    setPending((ids) => [...ids, id]);
    const here = rememberPlace(undefined, route);
    const paired = await pairDisplay(display, here);
    if (!paired) return setPending((ids) => ids.filter((other) => other !== id));

    logPairedDisplaySuccessfully(method);
    const isTvApp = detectTVType(paired.platform).isNewTVPlatform;
    const isStillHere = Boolean(here());
    if (context === 'ART_TOUR' || !isStillHere) closePage(route.key);
    else goToPairedDisplay(paired, !(isTvApp && isFromPlayOn));
    const { pairedSuccessfully, pairingInitiated } = translate('toastMessages');
    if (!isTvApp) showShortToast(pairingInitiated);
    else if (sendContentToDevice || !isStillHere) showShortToast(pairedSuccessfully);
    if (sendContentToDevice) awaitDisplay(paired, sendContentToDevice);
  };
  const pair = (display: DisplayToPair, method: string) =>
    pairOnce(display.id, () => pairNow(display, method));

  const pairByCode = useEffectEvent(({ deviceId, shortSecret, deviceName, deviceType }: DeviceParams) => {
    // Cleared so that a link pairs once: the next navigation to this screen would bring the params again.
    navigation.setParams({ deviceParams: undefined });
    if (!deviceId || !shortSecret) return;
    const display = { id: deviceId, code: shortSecret, name: deviceName, type: deviceType };
    void pair(display, PAIR_METHODS.QR_CODE);
  });
  useEffect(() => {
    if (!deviceParams) return;
    const start = setTimeout(() => pairByCode(deviceParams));
    return () => clearTimeout(start);
  }, [deviceParams]);

  const pairTyped = () => {
    logPairDisplay(params.origin ?? DISPLAY_ORIGINS.DISPLAYS);
    const id = toLatinDigits(typed.id);
    const name = `${translate('addNewDisplay').myDisplay} ${id}`;
    void pair({ id, code: toLatinDigits(typed.code), name }, PAIR_METHODS.ID_AND_CODE);
  };

  const back = params.from ?? translate('buttons').back;
  return (
    <View style={styles.screen}>
      <Slides>
        <QrSlide back={back} />
        <IdSlide back={back} typed={typed} onType={setTyped} onSubmit={pairTyped} />
      </Slides>
      {pending.length > 0 && (
        <View style={styles.waiting}>
          <Loader />
        </View>
      )}
    </View>
  );
}

const FULL_HEIGHT = { height: '100%' } as const;

/** Two slides side by side, switched by a swipe or a button. */
function Slides({ children }: { children: React.ReactElement[] }) {
  const { width } = useDebouncedWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const [shown, setShown] = useState(0);
  // Android can't scroll to the second slide until it has laid out the slides for the new width.
  const shownNow = useEffectEvent(() => (Platform.OS === 'android' ? 0 : shown));
  // After a rotation, the old offset would show the edge between the slides.
  useEffect(() => pager.current?.scrollTo({ x: shownNow() * width, animated: false }), [width]);

  const showOther = () => pager.current?.scrollTo({ x: (1 - shown) * width });
  return (
    <ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={FULL_HEIGHT}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / width))}
    >
      {children.map((slide, index) => (
        <Slide key={index} isCurrent={index === shown} width={width}>
          <OtherSlide value={showOther}>{slide}</OtherSlide>
        </Slide>
      ))}
    </ScrollView>
  );
}

interface SlideProps {
  isCurrent: boolean;
  width: number;
  children: React.ReactNode;
}

/** Like a screen of its own: gives the page its title, and takes the focus in browsers. */
function Slide({ isCurrent, width, children }: SlideProps) {
  const isShown = use(IsScreenShown) && isCurrent;
  const ref = useKeptFocus(isShown);
  return (
    <View ref={ref} inert={!isCurrent} style={[FULL_HEIGHT, { width }]}>
      <IsScreenShown value={isShown}>{children}</IsScreenShown>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    // Covers the slides instead of replacing them: if the pairing is refused, they are unchanged.
    waiting: {
      position: 'absolute',
      inset: 0,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background,
    },
  });
