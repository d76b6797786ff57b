/*
 * Shows the top of My area: a bar with the title, sharing and settings, and below it the person's
 * profile with the switch for the tab row and the search. What it shows about the person comes
 * from the store, while the visibility of the tabs belongs to the screen, which passes in both the
 * value and its toggle. The exported height lets the screen set up its collapsing without
 * measuring.
 */
import { StyleSheet, View } from 'react-native';

import { shareAccount } from '@/actions/share';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, MAIN_HEADER_HEIGHT, vs } from '@/theme/metrics';
import { getProfileImage } from '@/view-models/profile-image';
import { getUserRole } from '@/view-models/user-role';

/**
 * Holds the picture of 44, centred, with 6 to spare above and below.
 */
const PROFILE_HEIGHT = 56;
/**
 * Serves both as the space between the two rows and as a term of the height below, which keeps
 * them equal.
 */
const GAP = 15;

/**
 * Must equal what the styles add up to: the bar, one gap and the profile, so 71 more than the bar
 * alone. A further row or any vertical padding in `header` has to be added here too, or the
 * collapsing would work with the wrong height.
 */
export const HEADER_HEIGHT = MAIN_HEADER_HEIGHT + GAP + PROFILE_HEIGHT;

interface MyAreaHeaderProps {
  /**
   * Only tells screen readers whether the tab row is open; the row itself is drawn elsewhere.
   */
  areTabsVisible: boolean;
  toggleTabsVisibility: () => void;
}

export function MyAreaHeader({ areTabsVisible, toggleTabsVisibility }: MyAreaHeaderProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const user = useAppSelector(({ userData }) => userData);
  // The defaults give the texts and the sharing a string while the name or the address is
  // undefined.
  const { display_name: name = '', url = '', visible, official_account } = user;
  const role = getUserRole(user.organization_type, user.organization_type_other, user.titles);

  // A long role is cut short so that the dot, the label and the icon of a verified account keep
  // their full width: only the role may shrink. Those three appear together or not at all. The
  // icons in the bar respond 10 beyond their edges, those in the profile 8.
  return (
    <View style={styles.header}>
      <View style={styles.bar}>
        <ScreenTitle numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
          {translate('headers').myAreaHeader}
        </ScreenTitle>
        <PressableOpacity
          aria-label={translate('buttons').shareMyProfile}
          hitSlop={10}
          onPress={() => void shareAccount(visible, name, url, true)}
        >
          <Icon name="share" size={28} color={accentColor} />
        </PressableOpacity>
        <PressableOpacity
          aria-label={translate('buttons').settings}
          hitSlop={10}
          onPress={() => NavigationService.navigate('Settings')}
        >
          <Icon name="menu" size={28} color={accentColor} />
        </PressableOpacity>
      </View>
      <View style={styles.profile}>
        <Picture
          source={getProfileImage(user.profile_path, user.id)}
          contentFit="cover"
          style={styles.picture}
        />
        <View style={styles.names}>
          <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
            {name}
          </Text>
          <View style={styles.roleLine}>
            <Text numberOfLines={1} style={[styles.role, styles.flexible]}>
              {role}
            </Text>
            {official_account && (
              <>
                <View style={styles.dot} />
                <Text style={styles.role}>{translate('labels').verified}</Text>
                <Icon name="Verified" size={16} color={colors.verifyColor} />
              </>
            )}
          </View>
        </View>
        <PressableOpacity
          aria-label={translate('controls').showTabs}
          aria-expanded={areTabsVisible}
          hitSlop={8}
          onPress={toggleTabsVisibility}
        >
          <Icon name="filter" size={28} color={colors.text} />
        </PressableOpacity>
        <PressableOpacity
          aria-label={translate('buttons').search}
          hitSlop={8}
          onPress={() => NavigationService.navigate('SearchByMyArea')}
        >
          <Icon name="search" size={26} color={colors.text} />
        </PressableOpacity>
      </View>
    </View>
  );
}

/**
 * The picture's right margin replaces the row's gap of 20 by `hs(15)` on that side. If `hs(15)`
 * came to 15, the margin would be -5, and 20 - 5 leaves 15. The radii of 22 and 1.5 are half the
 * sizes of the picture and the dot, and have to change with them.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: { gap: GAP, paddingHorizontal: hs(20), backgroundColor: colors.background },
    bar: { flexDirection: 'row', alignItems: 'center', gap: hs(30), height: MAIN_HEADER_HEIGHT },
    title: { flex: 1, fontFamily: FONTS.bold, fontSize: vs(30), color: colors.logo },
    profile: { flexDirection: 'row', alignItems: 'center', gap: 20, height: PROFILE_HEIGHT },
    picture: {
      width: 44,
      height: 44,
      marginRight: hs(15) - 20,
      borderWidth: 1,
      borderColor: colors.lightGreyText,
      borderRadius: 22,
    },
    names: { flex: 1, gap: vs(2) },
    name: { fontFamily: FONTS.bold, fontSize: vs(14), color: colors.title },
    roleLine: { flexDirection: 'row', alignItems: 'center', gap: hs(4) },
    role: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.subtitle },
    flexible: { flexShrink: 1 },
    dot: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: colors.subtitle },
  });
