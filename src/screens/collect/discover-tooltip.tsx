/*
 * Shows a note about one list, with a link to read more and a button that closes it for good. The
 * note's text and colours come from the store, while storage remembers whether this user has
 * closed it. It appears once three things hold: storage has no closing mark, the delay has passed,
 * and the note in the store is marked visible.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useEasedLayout } from '@/hooks/use-eased-layout';
import { getItem, setItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

interface DiscoverTooltipProps {
  forSection: 'artworks' | 'catalogs';
  styles?: StyleProp<ViewStyle>;
}

const DELAY = 500;

/** The service's note about a list, until the user closes it. */
export function DiscoverTooltip({ forSection, styles: style }: DiscoverTooltipProps) {
  const note = useAppSelector(({ tooltips }) => tooltips.collectTooltips[forSection]);
  const userId = useAppSelector(({ userData }) => userData.id);
  const [isShown, setIsShown] = useState(false);
  // Closing counts per list and per user: user 7 closing the artworks note sets
  // tooltip_artworks_7, and the catalogues note still shows.
  const closedKey = `tooltip_${forSection}_${userId}`;

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // The storage read can't be cancelled, so this flag keeps an answer that comes after the
    // cleanup from starting a timer.
    let hasLeft = false;
    void getItem(closedKey).then((isClosed) => {
      if (!isClosed && !hasLeft) timer = setTimeout(() => setIsShown(true), DELAY);
    });
    // Covers both stages: the flag stops a read still under way, and clearTimeout stops a timer
    // already running. If none was started, clearing undefined does nothing.
    return () => {
      hasLeft = true;
      clearTimeout(timer);
    };
  }, [closedKey]);

  // The delay may end before the note arrives in the store; the note then shows as soon as it
  // does.
  const isVisible = isShown && Boolean(note?.visible);
  // Stands above the early return because hooks must run in the same order on each render. It gets
  // the combined value, so a hidden note sets off no animation.
  useEasedLayout(isVisible);
  if (!note || !isVisible) return null;

  // Hides the note at once, without waiting for the write to storage.
  const close = () => {
    setIsShown(false);
    void setItem(closedKey, 'true');
  };
  const { learnMore, gotIt } = translate('discoverTooltip');
  const color = { color: note.textColor };
  return (
    <View style={[styles.note, { backgroundColor: note.bg }, style]}>
      <Text style={[styles.text, color]}>{note.text}</Text>
      <View style={styles.buttons}>
        <PressableOpacity
          onPress={() => NavigationService.navigate('InnerBrowser', { url: note.learnMoreURL })}
          style={styles.button}
        >
          <Text style={[styles.text, color]}>{learnMore}</Text>
        </PressableOpacity>
        <PressableOpacity onPress={close} style={styles.button}>
          <Text style={[styles.text, styles.bold, color]}>{gotIt}</Text>
        </PressableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { padding: 14, borderRadius: 5 },
  text: { fontFamily: FONTS.book, fontSize: 14, lineHeight: 23 },
  bold: { fontFamily: FONTS.bold },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 20 },
  button: { justifyContent: 'center', height: 32 },
});
