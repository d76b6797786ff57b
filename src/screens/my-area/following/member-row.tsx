/*
 * Draws one member as a row: a round profile picture, the name, role and country, and a ringed
 * icon that tells whether the member is followed. The followed state and the person's own id are
 * read through hooks, so the caller passes only the member and the press handlers. Pressing the
 * row and pressing its follow control are separate callbacks, and the second control is handed on
 * only when the caller gives `onFollowPress`.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { useIsFollowed } from '@/hooks/use-is-saved';
import type { FollowedMember } from '@/models/member';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getProfileImage } from '@/view-models/profile-image';
import { getRoleAndCountry } from '@/view-models/user-role';

import { FollowableRow } from './followable-row';

/**
 * Shared by the picture and the ring: both are 44 wide and high with a radius of 22, which makes
 * them circles of equal size.
 */
const SIZE = 44;

interface MemberRowProps {
  member: FollowedMember;
  onPress: () => void;
  /** For rows whose press does something other than following. */
  onFollowPress?: () => void;
}

export function MemberRow({ member, onPress, onFollowPress }: MemberRowProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // The default applies when the name is undefined, so the row then gets an empty string.
  const { id, display_name = '', profile_path } = member;
  const isFollowed = useIsFollowed(id);
  // Users can't follow themselves.
  const isOwn = useAppSelector(({ userData }) => userData.id === id);
  const { follow, unfollow } = translate('buttons');
  // Ring and icon take the same colour: the text colour once followed, the accent colour before.
  const color = isFollowed ? colors.text : accentColor;

  return (
    <FollowableRow
      picture={
        <Picture
          source={getProfileImage(profile_path, id)}
          recyclingKey={String(id)}
          contentFit="cover"
          style={styles.face}
        />
      }
      name={display_name}
      details={getRoleAndCountry(member)}
      isFollowed={isFollowed}
      mark={
        isOwn ? undefined : (
          <View style={[styles.ring, { borderColor: color }]}>
            <Icon name={isFollowed ? 'user-check' : 'user-plus'} size={28} color={color} />
          </View>
        )
      }
      onPress={onPress}
      follow={onFollowPress && { label: isFollowed ? unfollow : follow, onPress: onFollowPress }}
    />
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    face: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: colors.imageBackground },
    ring: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE,
      height: SIZE,
      borderWidth: 2,
      borderRadius: SIZE / 2,
    },
  });
