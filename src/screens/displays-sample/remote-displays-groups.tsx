/*
 * Renders a sample group of displays as a card: the head shows a picture grid, an online label and
 * texts, and the display cards below it appear when the chevron is pressed. What it shows comes
 * from the fixed sample texts and one random picture, so the component takes no props. Expansion
 * is local state: it starts collapsed and is lost when the component unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { easeLayout } from '@/platform/eased-layout';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { OnlineState } from './online-state';
import { RemoteDisplayCard } from './remote-display-card';
import { getRandomImage, SAMPLE } from './sample';

/**
 * Gives both the number of repetitions and the React keys, for the thumbnails and for the cards.
 * Plain indices work as keys because the order and length never change.
 */
const FOUR = [0, 1, 2, 3];

export function RemoteDisplaysGroups() {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const [isExpanded, setIsExpanded] = useState(false);
  // The function itself is passed, so React calls it for the initial state only. Calling it in the
  // body instead would pick another picture at each render, such as after each toggle.
  const [image] = useState(getRandomImage);
  const toggle = () => {
    // Runs before the state change, so that what it sets up is in place when the cards appear or
    // go.
    easeLayout();
    setIsExpanded(!isExpanded);
  };
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <View style={styles.grid}>
          {FOUR.map((place) => (
            <Picture key={place} source={image} style={styles.thumbnail} />
          ))}
        </View>
        <View style={styles.texts}>
          <OnlineState online />
          <Text style={styles.name}>{SAMPLE.group}</Text>
          <Text style={styles.count}>{SAMPLE.count}</Text>
        </View>
        <Icon name="settings" size={22} color={colors.icon} />
        <PressableOpacity aria-label={SAMPLE.group} aria-expanded={isExpanded} hitSlop={10} onPress={toggle}>
          <Icon name="chevron-down" size={26} color={accentColor} />
        </PressableOpacity>
      </View>
      {isExpanded && (
        <View style={styles.cards}>
          {FOUR.map((place) => (
            <RemoteDisplayCard key={place} online name={SAMPLE.name} location={SAMPLE.location} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Two thumbnails of 30 and the gap of 2 fill the grid's width of 62 exactly, so the four wrap into
 * two rows of two. A change to one of these sizes needs the others adjusted.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    group: { padding: 12, borderRadius: 10, backgroundColor: colors.deviceButtonBackground },
    head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 2, width: 62 },
    thumbnail: { width: 30, height: 30, borderRadius: 3 },
    texts: { flex: 1, gap: 2 },
    name: { fontFamily: FONTS.medium, fontSize: 15, color: colors.title },
    count: { fontFamily: FONTS.book, fontSize: 13, color: colors.subtitle },
    cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 10, marginTop: 14 },
  });
