/*
 * Builds the scrolling view of a member from the shared value of useMember, or a notice where the
 * viewer may not see the content. The previews take their lists from the same value, and each
 * leaves itself out if its list is empty. The bio and the links come straight from the member
 * record. The share button has no condition, while the one to follow depends on useFollow, which
 * compares the member with the signed-in user.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { shareAccount } from '@/actions/share';
import { FONTS } from '@/assets/fonts/families';
import { ExpandingDescription } from '@/components/basics/expanding-description';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { SocialList } from '@/components/cards/social-list/social-list';
import { SubmitButton } from '@/components/controls/submit-button';
import { useOneRun } from '@/hooks/use-one-run';
import { keepFocusAbove } from '@/platform/focus';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH, SCREEN_PADDING_BOTTOM_WITH_PLAYER } from '@/theme/metrics';

import { useMember } from '../member-context';
import { useFollow } from '../use-follow';
import { FeaturedArtcasts, FeaturedArtworks, FeaturedCatalogs } from './featured';

/** The first tab: the member's bio, previews of the other tabs, and links to other sites. */
export function About() {
  const { member, isOpenToViewer } = useMember();
  const [styles] = useStyles(createStyles);
  // A private member has no other tabs, since useMemberContent then gives empty lists, so this
  // notice is all the tabs show. Administrators get past it, as isOpenToViewer is true for them.
  if (!isOpenToViewer) return <PrivateNotice />;

  // A missing bio becomes empty text. The bio is also the key of ExpandingDescription: a changed
  // text mounts it anew, so state it held for the old text is dropped.
  const { about = '' } = member;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={keepFocusAbove(SCREEN_PADDING_BOTTOM_WITH_PLAYER)}
      contentContainerStyle={styles.content}
    >
      <Buttons />
      <ExpandingDescription key={about} description={about} numberOfLines={5} style={styles.about} />
      <FeaturedArtworks />
      <FeaturedArtcasts />
      <FeaturedCatalogs />
      <SocialList
        website={member.website_link}
        facebook={member.facebook_link}
        twitter={member.twitter_link}
        tumblr={member.tumblr_link}
        linkedin={member.linkedin_link}
        instagram={member.instagram_link}
        blog={member.blog_link}
        behance={member.behance_link}
      />
    </ScrollView>
  );
}

function PrivateNotice() {
  const [styles, , colors] = useStyles(createStyles);
  return (
    <View style={styles.notice}>
      <Icon name="uniE99A" size={24} color={colors.text} />
      <Text style={styles.noticeText}>{translate('memberAboutPage').contentIsPrivate}</Text>
    </View>
  );
}

function Buttons() {
  const { member } = useMember();
  const [styles, accentColor] = useStyles(createStyles);
  // Only following is offered here: the button goes once isFollowed turns true, and unfollowing is
  // left to the header, whose button works both ways.
  const { isFollowed, isOwnPage, toggle } = useFollow(member);
  // A visitor has no user id, so isOwnPage is false and the button shows; pressing it then ends in
  // the sign-in alert of useFollow.
  const { isRunning: isFollowing, run } = useOneRun();

  return (
    <View style={styles.buttons}>
      {!isOwnPage && !isFollowed && (
        <SubmitButton
          title={translate('buttons').followMember}
          icon="user-plus"
          iconSize={22}
          loading={isFollowing}
          onPress={() => run(toggle)}
          style={styles.button}
          titleStyle={styles.buttonText}
        />
      )}
      <SubmitButton
        title={translate('memberAboutPage').share}
        icon="share"
        iconSize={22}
        iconColor={accentColor}
        onPress={() => void shareAccount(member.visible, member.display_name, member.url)}
        style={[styles.button, styles.share]}
        titleStyle={[styles.buttonText, { color: accentColor }]}
      />
    </View>
  );
}

/**
 * The share button lists the common button styles first and its own after them. In a style array
 * the later entry wins, which is how its title gets the accent color.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    content: { paddingBottom: SCREEN_PADDING_BOTTOM_WITH_PLAYER },
    notice: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 30 },
    noticeText: { fontFamily: FONTS.medium, fontSize: 16, lineHeight: 24, color: colors.text },
    buttons: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      gap: 16,
      paddingTop: 20,
      paddingHorizontal: 40,
    },
    button: { height: 40, borderRadius: 6 },
    share: { borderWidth: 1, borderColor: colors.accentColor, backgroundColor: colors.background },
    buttonText: { fontSize: 18, textTransform: 'none' },
    about: { marginTop: 20, paddingHorizontal: 20 },
  });
