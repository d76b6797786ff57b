import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { openAuthorPage } from '@/actions/open-artist-page';
import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { Labels } from '@/components/controls/labels';
import { PersonLink } from '@/components/controls/person-link';
import type { ChannelView } from '@/hooks/use-channel-view';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

const MAX_CHIPS_IN_COLUMN = 3;

interface ChannelHeadProps {
  channel: Channel;
  view: ChannelView;
  /** Sets the reason for leaving the page, for analytics. */
  setLeaveOrigin: (origin?: string) => void;
}

/** The channel's picture with its name; the credit opens the page of its creator. */
export function ChannelHead({ channel, view, setLeaveOrigin }: ChannelHeadProps) {
  const { image, labels, name, curator, curatorType } = view;
  const { artcast, catalog } = translate('screensNames');
  const openCurator = () =>
    openAuthorPage(channel.creator.url, channel.type === 'AC' ? artcast : catalog, {
      whenOpening: () => setLeaveOrigin(),
    });

  return (
    <View style={styles.head}>
      <Picture source={image} contentFit="cover" style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={['rgba(0,0,0,0)', channel.type === 'CT' ? 'rgba(0,0,0,0.8)' : 'rgba(0,0,0,0.6)']}
        style={StyleSheet.absoluteFill}
      />
      <Labels
        isChannel
        labels={labels}
        style={labels.length > MAX_CHIPS_IN_COLUMN ? 'grid' : undefined}
        contentContainerStyle={styles.labels}
      />
      <ScreenTitle numberOfLines={2} adjustsFontSizeToFit style={styles.name}>
        {name}
      </ScreenTitle>
      <PersonLink hitSlop={10} onPress={openCurator} style={styles.credit}>
        <Text numberOfLines={1} style={styles.creditText}>
          {[curatorType, curator].filter(Boolean).join(' ')}
        </Text>
      </PersonLink>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { height: 280, justifyContent: 'flex-end', paddingHorizontal: 18, paddingBottom: 22 },
  labels: { position: 'relative', top: 0, left: 0, maxWidth: '100%' },
  name: { fontFamily: FONTS.bold, fontSize: 25, lineHeight: 30, color: BASE_COLORS.whiteText },
  credit: { alignSelf: 'flex-start', maxWidth: '100%', marginTop: 4 },
  creditText: {
    flexShrink: 1,
    fontFamily: FONTS.bookItalic,
    fontSize: 14,
    color: BASE_COLORS.whiteText,
  },
});
