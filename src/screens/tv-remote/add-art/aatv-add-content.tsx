import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { UploadAwButton } from '@/components/controls/upload-button';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { RemoteNotificationWarning } from '@/components/displays/remote-notification-warning';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FLOATING_BUTTON_ROOM, vs } from '@/theme/metrics';

import { usePlatformName } from '../platform-texts';
import { AATVScheduleList } from '../aatv-schedule-list';
import { GetStartedButton } from '../get-started-button';
import { NoCommunicationOverlay } from '../no-communication-overlay';
import { getCardWidth, PADDING_HORIZONTAL_WIDTH } from './card-layout';
import { AddArtCardRow } from './card-row';
import { type SendOptions, useSendContent } from './use-send-content';
import { useSendSections } from './use-send-sections';

/** All that can be sent to the TV. */
export function AATVAddContent(options: SendOptions) {
  const [styles] = useStyles(createStyles);
  const { width } = useDebouncedWindowDimensions();
  const sections = useSendSections(useSendContent(options));
  const platform = usePlatformName();
  const cardWidth = getCardWidth(width);

  return (
    <View style={styles.fill}>
      <RemoteLockTouchable isOverlay content>
        <BottomSheetScrollView
          // Child 0 is the head; each section adds a title, which sticks, and a row.
          stickyHeaderIndices={sections.map((_, index) => 1 + 2 * index)}
          contentContainerStyle={styles.content}
        >
          <View>
            <RemoteNotificationWarning containerStyles={styles.warning} />
            <AATVScheduleList />
            <Text role="heading" style={styles.heading}>
              {fillIn(translate('appleTVRemote').contentTitle, { platform })}
            </Text>
          </View>
          {sections.flatMap(({ title, cards, onRetry }) => [
            <View key={title} style={styles.title}>
              <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.titleText}>
                {title}
              </Text>
            </View>,
            <AddArtCardRow key={`${title} cards`} cards={cards} cardWidth={cardWidth} onRetry={onRetry} />,
          ])}
          <View style={styles.footer}>
            <GetStartedButton />
          </View>
        </BottomSheetScrollView>
        <UploadAwButton withBottomInset />
        <NoCommunicationOverlay />
      </RemoteLockTouchable>
    </View>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    fill: { flex: 1 },
    content: { paddingBottom: FLOATING_BUTTON_ROOM + 10 },
    warning: { margin: PADDING_HORIZONTAL_WIDTH },
    heading: {
      paddingHorizontal: PADDING_HORIZONTAL_WIDTH,
      paddingVertical: vs(12),
      fontFamily: FONTS.medium,
      fontSize: vs(16),
      color: colors.text,
    },
    title: {
      paddingHorizontal: PADDING_HORIZONTAL_WIDTH,
      paddingVertical: vs(10),
      backgroundColor: isDarkTheme ? colors.blackBackground : colors.whiteBackground,
    },
    titleText: { fontFamily: FONTS.bold, fontSize: vs(20), color: colors.title },
    footer: { borderTopWidth: vs(10), borderColor: colors.separator },
  });
