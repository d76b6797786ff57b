/*
 * Draws the strip of members that the user subscribed to, as round portraits read from the store.
 * A press on a face opens the member's page, a long press opens a menu for that member, and the
 * end of the strip leads to the whole list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { OnceOpened } from '@/components/menus/card-actions/once-opened';
import { MemberPopup } from '@/components/menus/member-popup';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Member } from '@/models/member';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getProfileImage } from '@/view-models/profile-image';

import { CARD_SIZE } from '../card-strip';
import { DataCounter } from '../data-counter';
import { ListSection } from '../list-section';
import { MoreSectionCard } from '../more-card';

const context = APP_CONTEXTS.MY_AREA.MY_AREA_FAVORITE_MEMBERS;
/**
 * Needs nothing from a render, so it sits outside the component and serves both the section and
 * its "more" card.
 */
const showAll = () => NavigationService.navigate('FavoriteMembers', { context });

export function MembersSection({ section }: { section: MyAreaLayoutItem }) {
  const members = useAppSelector(({ myArea }) => myArea.subscribedMembers);
  // The round placeholder and the round "more" card match the circular faces, so the strip keeps
  // its shape while it fills.
  return (
    <ListSection
      section={section}
      items={members}
      getKey={({ id }) => `member-${id}`}
      renderCard={(member) => <MemberFace data={member as Member} />}
      more={<MoreSectionCard isRound onPress={showAll} />}
      onShowAll={showAll}
      renderCounter={() => <DataCounter context={context} />}
      placeholder="round"
    />
  );
}

function MemberFace({ data }: { data: Member }) {
  const [styles] = useStyles(createStyles);
  // Each face keeps its own menu state, so opening one menu doesn't render the other faces again.
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const toggleMenu = () => setIsMenuOpen(!isMenuOpen);
  // The page and the menu both receive the record that is already loaded. The menu is a sibling of
  // the pressable rather than its child, so presses on it don't count as presses on the face.
  return (
    <>
      <PressableOpacity
        aria-label={data.display_name}
        activeOpacity={0.8}
        onPress={() => NavigationService.push('Member', { data })}
        onLongPress={toggleMenu}
      >
        <Picture
          source={getProfileImage(data.profile_path, data.id)}
          recyclingKey={String(data.id)}
          contentFit="cover"
          style={styles.face}
        />
      </PressableOpacity>
      <OnceOpened isOpen={isMenuOpen}>
        <MemberPopup data={data} isOpen={isMenuOpen} onClose={toggleMenu} />
      </OnceOpened>
    </>
  );
}

/**
 * A radius of half the side makes the square a circle: a side of 100 would need 50. The background
 * colour fills the circle until the picture is drawn.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    face: {
      width: CARD_SIZE,
      height: CARD_SIZE,
      borderRadius: CARD_SIZE / 2,
      backgroundColor: colors.imageBackground,
    },
  });
