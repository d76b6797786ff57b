/*
 * Draws a genre as a followable row with its thumbnail and a bookmark. The optional follow handler
 * decides the form: the list of followed genres passes one, so the row opens the genre and the
 * mark unfollows, while in the sheet the whole row toggles. Whether the genre is followed is
 * looked up by its id and not passed in, so callers needn't keep track of it.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { useFailure } from '@/hooks/retries';
import { useIsThemeFollowed } from '@/hooks/use-is-saved';
import type { ArtTheme } from '@/models/theme';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { normilizeLink } from '@/view-models/media-links';

import { FollowableRow } from './followable-row';

const SIZE = 44;

interface GenreRowProps {
  genre: ArtTheme;
  onPress: () => void;
  /** For rows whose press does something other than following. */
  onFollowPress?: () => void;
}

export function GenreRow({ genre, onPress, onFollowPress }: GenreRowProps) {
  const [, accentColor] = useStyles(createStyles);
  const isFollowed = useIsThemeFollowed(genre.id);
  // Without a handler, follow is undefined and the mark becomes part of the row's own button.
  return (
    <FollowableRow
      picture={<GenrePicture path={genre.thumbnail_path} />}
      name={genre.name}
      isFollowed={isFollowed}
      mark={<Icon name={isFollowed ? 'saved' : 'bookmark'} size={28} color={accentColor} />}
      onPress={onPress}
      follow={onFollowPress && { label: translate('actionButtons').favorites, onPress: onFollowPress }}
    />
  );
}

/**
 * A component of its own, so each row remembers the failure of its own picture.
 */
function GenrePicture({ path }: { path: string }) {
  const [styles] = useStyles(createStyles);
  const [hasFailed, setHasFailed] = useFailure(path);
  // An empty path goes straight to the box with text, with no attempt to load; a picture that
  // fails to load ends there as well.
  if (!path || hasFailed) {
    return (
      <View style={[styles.picture, styles.missing]}>
        <Text style={styles.missingText}>{translate('subtitles').genre}</Text>
      </View>
    );
  }
  return (
    <Picture
      source={{ uri: normilizeLink(path) }}
      contentFit="cover"
      onError={setHasFailed}
      style={styles.picture}
    />
  );
}

/**
 * Both forms share the size and the corners, so the row keeps its layout when a picture fails. The
 * grey of the missing one comes later in the style array and so replaces the image background.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    picture: { width: SIZE, height: SIZE, borderRadius: 6, backgroundColor: colors.imageBackground },
    missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.grey },
    missingText: { fontFamily: FONTS.bold, fontSize: 12, color: colors.whiteText },
  });
