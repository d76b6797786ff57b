/*
 * Draws the top of the member page: a row of buttons and, below it, the picture beside the names.
 * It takes the member as a prop rather than from useMember, because MemberPage renders it outside
 * the provider, where that hook would throw; so it also shows while the content loads. Following
 * goes through useFollow, the hook that the first tab uses too.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { shareAccount } from '@/actions/share';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { useWayBack } from '@/components/headers/header/use-way-back';
import type { Member } from '@/models/member';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';
import { getProfileImage } from '@/view-models/profile-image';
import { getUserRole } from '@/view-models/user-role';

import { useFollow } from './use-follow';

/**
 * Sets the picture's size, its radius of half that, which makes a circle, and the least height of
 * the names beside it.
 */
const PICTURE_SIZE = 64;

/** The member's name and picture, with buttons to go back, to share and to follow. */
export function MemberHeader({ member }: { member: Member }) {
  const { id, display_name, url, visible, profile_path, official_account } = member;
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  // If from is empty, the button's label falls back to the general text for going back, so the
  // chevron alone still has a name for screen readers.
  const { from, leave } = useWayBack();
  // The toggle works both ways here, so label, icon and color each depend on isFollowed.
  const { isFollowed, isOwnPage, toggle } = useFollow(member);
  const { back, followMember, unfollow } = translate('buttons');
  const role = getUserRole(member.organization_type, member.organization_type_other, member.titles);

  // A top inset of 0 would put the row at the very edge, so || swaps it for 10; an inset of 47 is
  // used as it is. Boolean() around visible and official_account matters because a 0 to the left
  // of && would itself be rendered, and React Native takes text only inside Text. The follow
  // button tests visible and not the viewer's rights, so administrators don't get it here for
  // private members either.
  return (
    <View style={{ paddingTop: top || 10 }}>
      <View style={styles.row}>
        <PressableOpacity aria-label={from || back} hitSlop={10} onPress={leave} style={styles.back}>
          <Icon name="chevron-left" size={25} color={accentColor} />
          <Text numberOfLines={1} style={styles.from}>
            {from}
          </Text>
        </PressableOpacity>
        <View style={styles.buttons}>
          <PressableOpacity
            aria-label={translate('memberAboutPage').share}
            hitSlop={10}
            onPress={() => void shareAccount(visible, display_name, url)}
          >
            <Icon name="share" size={28} color={accentColor} />
          </PressableOpacity>
          {Boolean(visible) && !isOwnPage && (
            <PressableOpacity
              aria-label={isFollowed ? unfollow : followMember}
              hitSlop={10}
              onPress={() => void toggle()}
            >
              <Icon
                name={isFollowed ? 'user-check' : 'user-plus'}
                size={28}
                color={isFollowed ? colors.text : accentColor}
              />
            </PressableOpacity>
          )}
        </View>
      </View>
      <View style={styles.member}>
        <Picture source={getProfileImage(profile_path, id)} contentFit="cover" style={styles.picture} />
        <View style={styles.names}>
          {Boolean(official_account) && (
            <View style={styles.verified}>
              <Text style={styles.verifiedText}>{translate('labels').verified}</Text>
              <Icon name="Verified" size={18} color={colors.verifyColor} />
            </View>
          )}
          {role && <Text style={styles.role}>{role}</Text>}
          <ScreenTitle numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
            {display_name}
          </ScreenTitle>
        </View>
      </View>
    </View>
  );
}

/**
 * The names are at least as tall as the picture and packed to the bottom: a name alone, 30 high,
 * leaves 34 of the 64 free above it. In the row only the back button may shrink, so a long text
 * there is cut instead of pushing the other buttons out.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 45,
      paddingHorizontal: 20,
    },
    back: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginLeft: -8 },
    from: { flexShrink: 1, fontFamily: FONTS.medium, fontSize: 15, color: colors.accentColor },
    buttons: { flexDirection: 'row', gap: 20, marginLeft: 20 },
    member: { flexDirection: 'row', alignItems: 'center', height: vs(100), paddingHorizontal: 20 },
    picture: {
      width: PICTURE_SIZE,
      height: PICTURE_SIZE,
      borderWidth: 1,
      borderRadius: PICTURE_SIZE / 2,
      borderColor: colors.strokeColor,
    },
    names: { flex: 1, justifyContent: 'flex-end', minHeight: PICTURE_SIZE, marginLeft: 16 },
    verified: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    verifiedText: { fontFamily: FONTS.medium, fontSize: 14, color: colors.text },
    role: { fontFamily: FONTS.book, fontSize: 14, lineHeight: 18, color: colors.subtitle },
    name: { fontFamily: FONTS.bold, fontSize: 24, lineHeight: 30, color: colors.title },
  });
