/*
 * Draws the two My area sections about the user: the bio, and the links to a website and social
 * profiles. Both read the user's data from the store, take their title from the published section
 * in the current language, and render nothing if there is nothing to show. The bio also leads to
 * the profile editor, and for users other than art fans it stays visible without a text, as a
 * prompt to write one.
 */
import { StyleSheet, View } from 'react-native';

import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { FONTS } from '@/assets/fonts/families';
import { ExpandingDescription } from '@/components/basics/expanding-description';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { hasLinks, SocialList } from '@/components/cards/social-list/social-list';
import { isArtFan } from '@/models/roles';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE, translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { SectionBand } from '../card-strip';

interface SectionProps {
  section: MyAreaLayoutItem;
}

/**
 * Shared by the title row and the pencil inside it. A press on the pencil is handled by the inner
 * pressable alone, so the editor opens once.
 */
const editProfile = () => NavigationService.navigate('EditProfile');

/** The user's bio. Hidden for art fans without one. */
export function BioSection({ section }: SectionProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const about = useAppSelector(({ userData }) => userData.about);
  const isFan = useAppSelector(({ userData }) => isArtFan(userData.title));
  // Comes after the hooks, which React has to call on every render, even when the section is
  // hidden.
  if (isFan && !about) return null;

  const { editProfileAndBio } = translate('titles');
  // Without a bio, the title is replaced by the prompt to edit the profile. The description's key
  // is the length of the bio: when an edit changes it, React mounts a new description, so no
  // expanded state is carried over from the old text.
  return (
    <View style={styles.section}>
      {/* Hidden from screen readers: the pencil does the same. */}
      <PressableOpacity role="none" onPress={editProfile} style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          {about ? section.title?.[LANGUAGE] : editProfileAndBio}
        </Text>
        <PressableOpacity aria-label={editProfileAndBio} hitSlop={10} onPress={editProfile}>
          <Icon name="edit-1" size={28} color={accentColor} />
        </PressableOpacity>
      </PressableOpacity>
      <ExpandingDescription key={about?.length} description={about} numberOfLines={4} style={styles.about} />
    </View>
  );
}

/** Links to the user's website and social profiles. */
export function ContactsSection({ section }: SectionProps) {
  const [styles] = useStyles(createStyles);
  const user = useAppSelector(({ userData }) => userData);
  // The names on the left are the props of `SocialList`, and `hasLinks` checks the same object. A
  // new kind of link therefore has to be known to both.
  const links = {
    website: user.website_link,
    facebook: user.facebook_link,
    twitter: user.twitter_link,
    tumblr: user.tumblr_link,
    linkedin: user.linkedin_link,
    instagram: user.instagram_link,
    blog: user.blog_link,
    behance: user.behance_link,
  };
  // Without this check, a user without links would see a title and a band with nothing between
  // them.
  if (!hasLinks(links)) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.title, styles.titleRow]}>
        {section.title?.[LANGUAGE]}
      </Text>
      <SocialList withHeader={false} {...links} />
      <View style={styles.band}>
        <SectionBand />
      </View>
    </View>
  );
}

/**
 * `flexShrink` lets a long title wrap instead of pushing the pencil out of the row. The contacts
 * title reuses `titleRow` to get the same side margins as the bio.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    section: { paddingTop: vs(20) },
    titleRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginHorizontal: hs(20),
    },
    title: {
      flexShrink: 1,
      fontFamily: FONTS.bold,
      fontSize: vs(24),
      letterSpacing: -0.51,
      color: colors.title,
    },
    about: { marginTop: vs(12), marginHorizontal: hs(20) },
    band: { marginTop: vs(5) },
  });
