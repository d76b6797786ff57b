import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Labels } from '@/components/controls/labels';
import { MoreButton } from '@/components/menus/card-actions/more-button';
import { lazyDialog } from '@/components/sheets/lazy-dialog';
import type { Member } from '@/models/member';
import { isAdmin, isCurator } from '@/models/roles';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { LABEL_STYLES, type LabelChip, visibilityChip } from '@/view-models/label-chip';
import { getProfileImage } from '@/view-models/profile-image';
import { getCountryCode, getUserRole } from '@/view-models/user-role';

const TEXT_HEIGHT = PixelRatio.getFontScale() * 50;
const TEXT_MARGIN = 4;

const MemberMenu = lazyDialog(async () => (await import('@/components/menus/member-popup')).MemberPopup);

/** Staff also see whether the member is visible and featured. */
function getLabels(member: Member, isStaff: boolean): LabelChip[] {
  const texts = translate('labels');
  const role = getUserRole(member.organization_type, member.organization_type_other, member.titles);
  return [
    ...(isStaff ? [visibilityChip(Boolean(member.visible), texts)] : []),
    ...(isStaff && member.featured ? [{ text: texts.featured, style: LABEL_STYLES.lightGreen }] : []),
    ...(role ? [{ text: role, style: LABEL_STYLES.black }] : []),
    ...(member.official_account ? [{ text: texts.verified, style: LABEL_STYLES.black }] : []),
  ];
}

interface ArtistSquareCardProps {
  member: Member;
  width: number;
  /** Label of the back button on the page that opens. */
  from: string;
  /** For analytics. */
  origin: string;
}

/** A member in a grid. */
export function ArtistSquareCard({ member, width, from, origin }: ArtistSquareCardProps) {
  const [styles, , colors] = useStyles(createStyles);
  const isStaff = useAppSelector(({ userData }) => isAdmin(userData.role_id) || isCurator(userData.role_id));
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const toggleMenu = () => setIsMenuOpen(!isMenuOpen);

  const { id, display_name, profile_path } = member;
  const country = getCountryCode(member.country);
  return (
    <View style={{ width }}>
      <PressableOpacity
        aria-label={display_name}
        activeOpacity={0.8}
        onPress={() => NavigationService.push('Member', { data: member, from, origin })}
        onLongPress={toggleMenu}
      >
        <Picture
          source={getProfileImage(profile_path, id)}
          recyclingKey={String(id)}
          contentFit="cover"
          style={[styles.photo, { width, height: width, borderRadius: width / 2 }]}
        />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2} ellipsizeMode="middle">
            {country ? `${display_name} (${country})` : display_name}
          </Text>
        </View>
      </PressableOpacity>
      <Labels isChannel labels={getLabels(member, isStaff)} contentContainerStyle={styles.labels} />
      {/* Lies on the screen's background, not on the round picture. */}
      <MoreButton name={display_name} color={colors.icon} onPress={toggleMenu} style={styles.more} />
      <MemberMenu data={member} isOpen={isMenuOpen} onClose={() => setIsMenuOpen(false)} />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    photo: { borderWidth: 1, borderColor: colors.strokeColor, backgroundColor: colors.imageBackground },
    // Fixed height: browsers would otherwise show part of the line that is cut off.
    texts: { height: TEXT_HEIGHT, marginTop: TEXT_MARGIN },
    name: {
      fontFamily: FONTS.medium,
      fontSize: 16,
      textAlign: 'center',
      color: colors.title,
    },
    labels: { left: 0 },
    more: { top: 0, right: 0 },
  });
