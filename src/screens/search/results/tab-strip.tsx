import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface TabStripProps extends MaterialTopTabBarProps {
  /** Keyed by the tabs' names; absent until known. */
  counters: Partial<Record<string, string>>;
}

/** Scrolls the active tab to the middle, and again when the counters move it. */
function useTabInView(activeKey: string) {
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollView>(null);
  const [places, setPlaces] = useState<Partial<Record<string, LayoutRectangle>>>({});
  const tab = places[activeKey];
  const offset = tab && Math.max(0, tab.x + (tab.width - width) / 2);

  useEffect(() => {
    if (offset !== undefined) strip.current?.scrollTo({ x: offset });
  }, [offset]);

  const setPlace = (key: string, place: LayoutRectangle) =>
    setPlaces((current) => ({ ...current, [key]: place }));
  return { strip, setPlace };
}

/** The tabs with their counts. Empty ones are disabled. */
export function TabStrip({ state, descriptors, navigation, counters }: TabStripProps) {
  const [styles] = useStyles(createStyles);
  const { strip, setPlace } = useTabInView(state.routes[state.index].key);
  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
      >
        {state.routes.map(({ key, name }, index) => {
          const counter = counters[name];
          const isActive = index === state.index;
          const isDisabled = counter === '0';
          const { title } = descriptors[key].options;
          return (
            <PressableOpacity
              key={key}
              role="tab"
              aria-selected={isActive}
              disabled={isDisabled}
              withDebounce
              // Without a target, the root navigator would handle the action.
              onPress={() => navigation.dispatch({ ...CommonActions.navigate(name), target: state.key })}
              onLayout={({ nativeEvent }) => setPlace(key, nativeEvent.layout)}
              style={styles.tab}
            >
              <Text
                style={[styles.label, isDisabled && styles.disabledLabel, isActive && styles.activeLabel]}
              >
                {counter === undefined ? title : `${title} (${counter})`}
              </Text>
              {isActive && <View style={styles.line} />}
            </PressableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    strip: {
      height: vs(44),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.separator,
    },
    tab: { justifyContent: 'center', height: '100%', paddingHorizontal: hs(14) },
    label: {
      fontFamily: FONTS.medium,
      fontSize: vs(16),
      textTransform: 'capitalize',
      color: colors.filterTabText,
    },
    disabledLabel: { fontSize: vs(14), color: colors.grey },
    activeLabel: { fontSize: vs(16), color: colors.accentColor },
    line: {
      position: 'absolute',
      left: hs(14) - 5,
      right: hs(14) - 5,
      bottom: 0,
      height: 2,
      backgroundColor: colors.accentColor,
    },
  });
