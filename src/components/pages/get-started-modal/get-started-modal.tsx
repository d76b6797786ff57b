/*
 * Shows every guide that has a card in one scrolling column, as wide as the sheet allows, and
 * reports a press to the parent, which decides what opens. The button at the end asks first, then
 * switches off the store flag for the section on Home. Hiding doesn't call `onClose`, so the list
 * remains until it is closed.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import { systemAlert } from '@/platform/system-alert';
import { toggleGetStartedCarousel } from '@/store/get-started-modal';
import { useAppDispatch } from '@/store/hooks';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { CarouselSlide } from './carousel-slide';
import { type Guide, hasCard } from './guides';

interface GetStartedModalProps {
  isOpened: boolean;
  onClose: () => void;
  title?: string;
  data: Guide[];
  onGuidePress: (guide: Guide) => void;
}

/**
 * Serves as both the side padding and the gap between cards.
 */
const PADDING = 20;

/** Lists all guides, with a button that hides them from Home. */
export function GetStartedModal({ isOpened, onClose, title, data, onGuidePress }: GetStartedModalProps) {
  const [styles] = useStyles(createStyles);
  const dispatch = useAppDispatch();
  // Zero until the first layout, then the measured width of the column without its padding: 360 in
  // a list 400 wide. It is measured again whenever the layout changes.
  const [width, setWidth] = useState(0);
  const buttons = translate('buttons');
  const alerts = translate('alerts');

  // The list stays open, so people may ask and answer several times.
  const hide = () => {
    // The action is a toggle, so a second "hide" would bring the section back. The flag is read
    // from the store at the moment of the answer, as a value from the render that opened the alert
    // could be outdated by then.
    if (store.getState().getStartedModal.isGetStartedCarouselVisible) dispatch(toggleGetStartedCarousel());
  };
  // Only the destructive button changes anything; cancelling has no handler.
  const askToHide = () =>
    systemAlert(alerts.hideGetStarted, alerts.messageForHideGetStarted, [
      { text: buttons.cancel, style: 'cancel' },
      { text: buttons.hide, style: 'destructive', onPress: hide },
    ]);

  // Labels are numbered after the filter, so they count the cards: if the second of three guides
  // has none, the third is announced as 2.
  return (
    <AppleLikeModal
      isOpen={isOpened}
      onClose={onClose}
      animationType="slide"
      titleText={title}
      titleStyle={styles.title}
      isCrossButtonShow
      closeText={buttons.close}
    >
      <ScrollView style={styles.scroll} contentContainerStyle={styles.list}>
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.cards}>
          {data.filter(hasCard).map((guide, index) => (
            <CarouselSlide
              key={index}
              data={guide}
              label={`${title ?? ''} ${index + 1}`}
              cardWidth={width}
              onPress={() => onGuidePress(guide)}
            />
          ))}
        </View>
        <PressableOpacity onPress={askToHide} style={styles.hide}>
          <Text style={styles.hideText}>{buttons.hideGetStarted}</Text>
        </PressableOpacity>
      </ScrollView>
    </AppleLikeModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: { fontFamily: FONTS.bold, fontSize: 17, color: colors.title },
    scroll: { flexShrink: 1 },
    list: { paddingHorizontal: PADDING },
    cards: { gap: PADDING },
    hide: { alignSelf: 'center', marginTop: 10, padding: 16 },
    hideText: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
  });
