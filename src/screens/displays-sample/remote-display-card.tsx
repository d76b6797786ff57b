/*
 * Draws a square card for one display, with its online state at the top, a picture in the middle,
 * and the name and place beside a settings icon at the foot. The details come in as props, but the
 * picture is picked at random by the card itself. The settings icon is only drawn and reacts to no
 * press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { OnlineState } from './online-state';
import { getRandomImage } from './sample';

interface RemoteDisplayCardProps {
  online: boolean;
  name: string;
  location: string;
}

export function RemoteDisplayCard({ online, name, location }: RemoteDisplayCardProps) {
  const [styles, , colors] = useStyles(createStyles);
  // The card's side follows the window: a width of 400 gives 144. Using it for both width and
  // height keeps the card square.
  const side = useDebouncedWindowDimensions().width * 0.36;
  // The function is passed, not called, so React runs it on the first render only. The card keeps
  // its picture through later renders, such as after a resize.
  const [image] = useState(getRandomImage);
  return (
    <View style={[styles.card, { width: side, height: side }]}>
      <View style={styles.state}>
        <OnlineState online={online} />
      </View>
      <Picture source={image} style={styles.picture} />
      <View style={styles.foot}>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.location}>
            {location}
          </Text>
        </View>
        <Icon name="settings" size={18} color={colors.icon} />
      </View>
    </View>
  );
}

/**
 * The texts take the free width of the foot, which keeps the icon at the right edge and makes long
 * names wrap or be cut before they reach it.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      justifyContent: 'space-between',
      padding: 10,
      borderRadius: 8,
      backgroundColor: colors.componentBackground,
    },
    state: { alignSelf: 'flex-end' },
    picture: { alignSelf: 'center', width: '70%', height: '35%', borderRadius: 4 },
    foot: { flexDirection: 'row', alignItems: 'flex-end' },
    texts: { flex: 1 },
    name: { fontFamily: FONTS.medium, fontSize: 13, color: colors.title },
    location: { fontFamily: FONTS.book, fontSize: 12, color: colors.subtitle },
  });
