/*
 * Forms the common frame of the screens for followed things: a title with a counter and an add
 * button, a paged list in a centered column, and a sheet. The caller brings the paging, the rows
 * and their keys, so the kind of item doesn't matter here. The add prop serves both the button in
 * the header and the invitation given to the list for when it is empty, so both open the same
 * sheet.
 */
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { PagedList } from '@/components/lists/paged-list/paged-list';
import type { PagedItems } from '@/components/lists/paged-list/use-paged-items';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { OwnListScreen } from '../own-list-screen';

/**
 * Takes these two types from the screen component, so they follow any change there.
 */
interface FollowedListProps<Item> extends Pick<ComponentProps<typeof OwnListScreen>, 'title' | 'counter'> {
  paging: PagedItems<Item>;
  renderRow: (item: Item) => ReactElement;
  getKey: (item: Item) => string;
  /** The button that opens the sheet with more to follow. */
  add: { icon: IconName; label: string; invitation: string; onPress: () => void };
  /** That sheet. */
  children: ReactElement;
}

/** Everything of one kind that the user follows, one row each. */
export function FollowedList<Item>({
  title,
  counter,
  paging,
  renderRow,
  getKey,
  add,
  children,
}: FollowedListProps<Item>) {
  // The icon takes its color as a prop, not from the style sheet, so the accent color is needed by
  // itself.
  const [styles, accentColor] = useStyles(createStyles);
  const invitation = (
    <PressableOpacity onPress={add.onPress} style={styles.invitation}>
      <Icon name={add.icon} size={30} color={accentColor} />
      <Text style={styles.invitationText}>{add.invitation}</Text>
    </PressableOpacity>
  );
  // After a failed read the counter is left out, as the items at hand may not be all of them. The
  // screen supplies the scroll handler, which has to be passed on to the list for the screen to
  // learn of its scrolling. The sheet stands outside the list, so it is there for an empty list as
  // well.
  return (
    <OwnListScreen
      title={title}
      counter={paging.hasFailed ? undefined : counter}
      isOverColumn
      rightIconName={add.icon}
      rightButtonLabel={add.label}
      onRightButtonPress={add.onPress}
      renderList={(scrollHandler) => (
        <View style={styles.column}>
          <PagedList
            paging={paging}
            renderItem={renderRow}
            getKey={getKey}
            rowGap={5}
            empty={invitation}
            scrollHandler={scrollHandler}
          />
        </View>
      )}
    >
      {children}
    </OwnListScreen>
  );
}

/**
 * The column fills a narrow window; in one wider than MAX_SCREEN_WIDTH it stops at that width and
 * is centered.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    column: { flex: 1, width: '100%', maxWidth: MAX_SCREEN_WIDTH, alignSelf: 'center' },
    invitation: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 10,
      marginTop: vs(50),
    },
    invitationText: { fontFamily: FONTS.medium, fontSize: vs(20), color: colors.accentColor },
  });
