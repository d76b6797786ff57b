/*
 * Shows a heading with a button and a wide picture below it, both leading to the recommendations.
 * The hook that supplies the opening function also decides visibility: without recommendations it
 * gives undefined, and the whole banner is left out.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { LANGUAGE, translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { hs, MAX_BANNER_WIDTH, MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { useWayToRecommendations } from './use-recommendations';

/** A wide picture that opens the recommended artcasts. */
export function RecommendedBanner({ data }: { data: DiscoverLayoutItem }) {
  const { width } = useDebouncedWindowDimensions();
  const open = useWayToRecommendations();
  // Comes after both hooks, because recommendations can appear or vanish between renders and the
  // hook order must not change with them.
  if (!open) return null;
  // In a narrow window the picture is 40 less than the width: 390 gives 350, and at the ratio of
  // 1.5 a height of about 233. Wider windows use the fixed MAX_BANNER_WIDTH.
  return (
    <View>
      <ListHeader
        title={data.title?.[LANGUAGE]}
        // Puts the button on a line of its own.
        subtitle=" "
        boldTitle
        buttonText={data.buttonText?.[LANGUAGE] ?? translate('buttons').showAll}
        onPress={open}
      />
      <PressableOpacity
        // Hidden from screen readers: the button above does the same.
        role="none"
        activeOpacity={0.8}
        onPress={open}
        style={styles.area}
      >
        <Picture
          source={data.thumbnailURL}
          contentFit="cover"
          style={[styles.picture, { width: width > MAX_SCREEN_WIDTH ? MAX_BANNER_WIDTH : width - 40 }]}
        />
      </PressableOpacity>
    </View>
  );
}

/**
 * Aligning the area to the start keeps it as wide as the picture; stretched, it would take presses
 * beside the picture in a wide window.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'flex-start', marginHorizontal: hs(20) },
  picture: { aspectRatio: 1.5, borderRadius: 10, backgroundColor: BASE_COLORS.easyGrey },
});
