/** Stands in for what only phones have, with the size, the insets and the kind of the phone that is looked at. */
import { TextDecoder } from 'node:util';

import { Platform, ScrollView, type StyleProp, StyleSheet } from 'react-native';

import type { Style } from './elements';
import type * as Order from './order';
import type * as PlainList from './plain-list';
import type * as PlainSheet from './plain-sheet';
import './requests';

type Frames = { to?: Style; cssRules?: { to?: Style } } | undefined;
interface AnimatedStyle extends Style {
  animationName?: Frames | Frames[];
  animationFillMode?: string | string[];
}

// The font library needs encodings that Expo's one lacks.
Object.defineProperty(globalThis, 'TextDecoder', { configurable: true, value: TextDecoder });

// What moves is shown where it arrives.
Object.defineProperty(Platform, 'isDisableAnimations', { value: true });

jest.mock('react-native-safe-area-context', () => {
  const { phone } = jest.requireActual<typeof Order>('./order').order;
  const { SafeAreaProvider, ...mock } = jest.requireActual(
    'react-native-safe-area-context/jest/mock',
  ).default;
  const frame = { x: 0, y: 0, width: phone.width, height: phone.height };
  const metrics = { frame, insets: phone.insets };
  return {
    ...mock,
    initialWindowMetrics: metrics,
    SafeAreaProvider: (props: object) => <SafeAreaProvider initialMetrics={metrics} {...props} />,
  };
});

jest.mock('expo-device', () => {
  const { phone } = jest.requireActual<typeof Order>('./order').order;
  const { DeviceType, ...device } = jest.requireActual('expo-device');
  return { ...device, DeviceType, deviceType: phone.isTablet ? DeviceType.TABLET : DeviceType.PHONE };
});

const mockFlatten = (style: StyleProp<AnimatedStyle>) => StyleSheet.flatten(style);
// Animations of styles don't run here: what they move is shown where they leave it.
jest.mock('react-native-reanimated/lib/module/css/component/utils', () => {
  const { filterNonCSSStyleProps } = jest.requireActual(
    'react-native-reanimated/lib/module/css/component/utils',
  );
  const lastFrame = (frames: Frames) => (frames?.cssRules ?? frames)?.to;
  const lastFrames = (style: StyleProp<AnimatedStyle>) => {
    const { animationName, animationFillMode } = mockFlatten(style) ?? {};
    const stays = [animationFillMode].flat().some((mode) => mode === 'both' || mode === 'forwards');
    return stays ? [animationName].flat().map(lastFrame) : [];
  };
  return {
    filterNonCSSStyleProps: (style: StyleProp<AnimatedStyle>) => [
      filterNonCSSStyleProps(style),
      lastFrames(style),
    ],
  };
});

// The phone's shop has everything that the service asks for.
jest.mock('react-native-iap', () => ({
  fetchProducts: async ({ skus }: { skus: string[] }) => skus.map((id) => ({ id })),
}));

jest.mock('@shopify/flash-list', () => ({
  FlashList: jest.requireActual<typeof PlainList>('./plain-list').PlainList,
}));

const mockScrollView = ScrollView;
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  default: jest.requireActual<typeof PlainSheet>('./plain-sheet').PlainSheet,
  BottomSheetScrollView: mockScrollView,
}));
