/*
 * Shows a member's picture, name and role above a short list of actions: open their page, follow
 * or unfollow them, and share their link. The parent owns isOpen, and the actions report back
 * through onClose. Whether the viewer is this member, and whether they follow them, comes from
 * subscriptions to the app's state, so the follow row changes its text and icon as that state
 * changes.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { toggleSubscribedMember } from '@/actions/own-lists/toggle-subscribed-member';
import { shareMemberLink } from '@/actions/share';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { PopupButton } from '@/components/sheets/bottom-modals/popup-button';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useIsFollowed } from '@/hooks/use-is-saved';
import type { Member } from '@/models/member';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getProfileImage } from '@/view-models/profile-image';
import { getRoleAndCountry } from '@/view-models/user-role';

interface MemberPopupProps {
  data: Member;
  isOpen: boolean;
  /**
   * Called by the modal and by the rows for the page and for following. The share row doesn't call
   * it, so the menu stays open while the link is shared.
   */
  onClose: () => void;
  /** For analytics. */
  origin?: string;
}

/** The context menu of a member. */
export function MemberPopup({ data, isOpen, onClose, origin }: MemberPopupProps) {
  const [styles, , colors] = useStyles(createStyles);
  // The rows may take up to 60% of this height, such as 420 of 700, and scroll beyond that. The
  // head is outside the scrolling part, so it stays in view.
  const { height } = useDebouncedWindowDimensions();
  // Hides the follow row on one's own menu. A viewer who isn't signed in has no matching id and so
  // still gets the row.
  const isOwn = useAppSelector(({ userData }) => userData.id === data.id);
  const isFollowed = useIsFollowed(data.id);
  const { viewArtistPage, share: shareText } = translate('actionButtons');
  const { following, followMember } = translate('buttons');

  // The member's record goes along with the route, so the page has data to start from.
  const openPage = () => {
    NavigationService.push('Member', { data, from: translate('buttons').back, origin });
    onClose();
  };
  // The menu closes without waiting for the result, as the promise is dropped; the new state
  // reaches the row through useIsFollowed.
  const toggleFollowing = () => {
    onClose();
    void toggleSubscribedMember(data);
  };

  return (
    <AdaptedModal
      isOpen={isOpen}
      onClose={onClose}
      label={data.display_name}
      applyText={translate('modal').cancelButton}
    >
      <View style={styles.head}>
        <Picture
          source={getProfileImage(data.profile_path, data.id)}
          contentFit="cover"

          style={styles.picture}
        />
        <View style={styles.texts}>
          {data.official_account && (
            <View style={styles.verified}>
              <Text style={styles.detail}>{translate('labels').verified}</Text>
              <Icon name="Verified" size={18} color={colors.verifyColor} />
            </View>
          )}
          <Text role="heading" style={styles.name} numberOfLines={3}>
            {data.display_name}
          </Text>
          <Text style={styles.detail} numberOfLines={2}>
            {getRoleAndCountry(data)}
          </Text>
        </View>
      </View>
      <ScrollView nestedScrollEnabled style={{ flexGrow: 0, maxHeight: Math.round(height * 0.6) }}>
        <PopupButton text={viewArtistPage} icon="user" onPress={openPage} />
        {!isOwn && (
          <PopupButton
            text={isFollowed ? following : followMember}
            icon={isFollowed ? 'user-check' : 'user-plus'}
            onPress={toggleFollowing}
          />
        )}
        {data.visible && (
          <PopupButton
            text={shareText}
            icon="share"
            onPress={() => void shareMemberLink(data.display_name, data.url)}
          />
        )}
      </ScrollView>
    </AdaptedModal>
  );
}

/**
 * The picture and the texts share the width equally until the picture reaches 220. A head 320 wide
 * gives each (320 − 14) / 2 = 153; one 500 wide would give 243, so the picture stops at 220 and
 * the texts get the remaining 266. The square picture sets the row's height unless the texts are
 * taller, and flex-end puts the texts at its bottom edge.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    head: { flexDirection: 'row', gap: 14, marginBottom: 13 },
    picture: {
      flex: 1,
      maxWidth: 220,
      aspectRatio: 1,
      borderRadius: 8,
      backgroundColor: colors.imageBackground,
    },
    texts: { flex: 1, justifyContent: 'flex-end', gap: 4 },
    verified: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    name: { fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    detail: { fontFamily: FONTS.book, fontSize: 14, color: colors.title },
  });
