/*
 * Shows the picture, name and role of the person in the store, as two separate press targets. The
 * larger one closes the menu and goes to the MyArea tab; the pencil beside it opens the profile
 * editor on top of the menu.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getProfileImage } from '@/view-models/profile-image';
import { getUserRole } from '@/view-models/user-role';

import { goToTab } from './go-to-tab';

/** The signed-in person. */
export function PersonRow() {
  const [styles, accentColor] = useStyles(createStyles);
  // Selects the whole userData slice, so the row renders again whenever that slice is replaced,
  // not just when one of these fields changes.
  const { id, profile_path, display_name, title, organization_type, organization_type_other } =
    useAppSelector(({ userData }) => userData);
  // getUserRole takes a list of titles, but the store holds a single one. A title is wrapped in a
  // list, and an empty or absent one becomes [] rather than a list with a blank entry.
  const role = getUserRole(organization_type, organization_type_other, title ? [title] : []);
  // The label replaces the separate texts for screen readers. The fallback for the role keeps the
  // word "undefined" or "null" from being read out when there is none.
  return (
    <View style={styles.row}>
      <PressableOpacity
        aria-label={`${translate('menu').myArea}, ${display_name}, ${role ?? ''}`}
        onPress={() => goToTab('MyArea')}
        style={styles.person}
      >
        <Picture
          source={getProfileImage(profile_path, id)}
          priority="high"
          contentFit="cover"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {display_name}
          </Text>
          <Text style={styles.role}>{role}</Text>
        </View>
      </PressableOpacity>
      <PressableOpacity
        aria-label={translate('menu').editProfile}
        hitSlop={10}
        onPress={() => NavigationService.navigate('EditProfileStack')}
      >
        <Icon name="edit-1" size={26} color={accentColor} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The radius of 22 is half of 44, which makes the picture a circle. The flex on person takes up
 * the free width and pushes the pencil to the far edge; the flex on texts makes a long name wrap
 * instead of overflowing.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: 20,
      paddingVertical: 6,
    },
    person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 20 },
    picture: { width: 44, height: 44, borderRadius: 22 },
    texts: { flex: 1 },
    name: { fontFamily: FONTS.bold, fontSize: 14, lineHeight: 19, color: colors.text },
    role: { fontFamily: FONTS.light, fontSize: 14, lineHeight: 19, color: colors.subtitle },
  });
