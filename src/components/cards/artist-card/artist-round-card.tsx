import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import type { Member } from '@/models/member';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getProfileImage } from '@/view-models/profile-image';
import { getRoleAndCountry } from '@/view-models/user-role';

export const ARTIST_CARD_WIDTH = 125;

interface ArtistRoundCardProps {
  member: Member;
  /** Label of the back button on the page that opens. */
  from?: string;
  /** For analytics. */
  origin?: string;
}

/** A member in a carousel. */
export function ArtistRoundCard({
  member,
  from = translate('screensNames').home,
  origin,
}: ArtistRoundCardProps) {
  const [styles] = useStyles(createStyles);
  const { display_name, profile_path, id } = member;
  const role = getRoleAndCountry(member);
  return (
    <PressableOpacity
      aria-label={[display_name, role].filter(Boolean).join(', ')}
      activeOpacity={0.8}
      onPress={() => NavigationService.push('Member', { data: member, from, origin })}
      style={styles.card}
    >
      <Picture
        source={getProfileImage(profile_path, id)}
        recyclingKey={String(id)}
        contentFit="cover"
        style={styles.photo}
      />
      <Text style={styles.name} numberOfLines={2}>
        {display_name}
      </Text>
      <Text style={styles.role} numberOfLines={1}>
        {role}
      </Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: { width: ARTIST_CARD_WIDTH, alignItems: 'center' },
    photo: {
      width: ARTIST_CARD_WIDTH,
      height: ARTIST_CARD_WIDTH,
      borderWidth: 1,
      borderRadius: ARTIST_CARD_WIDTH / 2,
      borderColor: colors.strokeColor,
      backgroundColor: colors.lightGrey,
    },
    name: {
      marginTop: 12,
      fontFamily: FONTS.bold,
      fontSize: 14,
      textAlign: 'center',
      color: colors.title,
    },
    role: { marginTop: 4, fontFamily: FONTS.book, fontSize: 14, color: colors.subtitle },
  });
