import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { CardActions } from '@/components/menus/card-actions/card-actions';
import type { ChannelView } from '@/hooks/use-channel-view';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { type CardSize, TEXT_HEIGHT, TEXT_MARGIN } from './card-sizes';
import { ChannelLabels } from './channel-labels';
import { useCardWidth } from './use-card-width';

export interface ChannelCardProps {
  data: Channel;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** Marks hidden channels. */
  showHiddenLabel?: boolean;
  /** For analytics. */
  origin?: string;
  /** Label of the back button on the page that opens. */
  from?: string;
  size?: CardSize;
  isUserAuthorized?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  imagesContainerStyles?: StyleProp<ViewStyle>;
}

interface ChannelCardLook extends Omit<ChannelCardProps, 'showHiddenLabel' | 'origin' | 'from'> {
  view: ChannelView;
  /** The curator's name, with the words before it. */
  credit: string;
  /** Width divided by height of the picture. */
  aspectRatio: number;
  onPress: () => void;
  /** The covers. */
  picture: ReactNode;
  /** Rendered on top of the covers. */
  button?: ReactNode;
  /** Adds the menu button. Small cards open their menu by a long press only. */
  hasMenu?: boolean;
}

/** Shared by the cards of artcasts and catalogues. */
export function ChannelCard({
  data,
  view: { name, labels, numberOfArtworks },
  credit,
  aspectRatio,
  onPress,
  picture,
  button,
  hasMenu = true,
  context,
  size = 'large',
  isUserAuthorized = true,
  containerStyles,
  imagesContainerStyles,
}: ChannelCardLook) {
  const [styles] = useStyles(createStyles);
  const width = useCardWidth(size);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const toggleMenu = () => setIsMenuOpen(!isMenuOpen);
  const isSmall = size === 'small';

  return (
    <View style={[{ width }, containerStyles]}>
      <View>
        <PressableOpacity
          aria-label={`${name}, ${credit}`}
          activeOpacity={0.8}
          onPress={onPress}
          onLongPress={hasMenu ? toggleMenu : undefined}
          style={[styles.images, { aspectRatio }, imagesContainerStyles]}
        >
          {picture}
        </PressableOpacity>
        {!isSmall && <ChannelLabels data={labels} />}
        {hasMenu && (
          <CardActions
            chInfo={data}
            isChannel
            context={context}
            isOpen={isMenuOpen}
            togglePopup={toggleMenu}
            isUserAuthorized={isUserAuthorized}
            isButtonVisible={!isSmall}
          />
        )}
        {!isSmall && button}
      </View>
      {!isSmall && (
        // No role: screen readers use the picture, which does the same.
        <PressableOpacity role="none" activeOpacity={0.8} onPress={onPress} style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <View style={styles.details}>
            <Text style={[styles.detail, styles.counter]} numberOfLines={1}>
              {`${numberOfArtworks} ${translate('subtitles').artworks}`}
            </Text>
            <View style={styles.dot} />
            <Text style={[styles.detail, styles.curator]} numberOfLines={1}>
              {credit}
            </Text>
          </View>
        </PressableOpacity>
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    images: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.componentBackground },
    texts: { height: TEXT_HEIGHT, marginTop: TEXT_MARGIN },
    name: { fontFamily: FONTS.bold, fontSize: vs(18), color: colors.title },
    details: { flexDirection: 'row', alignItems: 'center' },
    detail: { fontFamily: FONTS.book, fontSize: vs(16), color: colors.subtitle },
    counter: { flexShrink: 0 },
    curator: { flexShrink: 1 },
    dot: {
      width: 3,
      height: 3,
      marginHorizontal: hs(5),
      borderRadius: 1.5,
      backgroundColor: colors.subtitle,
    },
  });
