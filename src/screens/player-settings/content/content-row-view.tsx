/*
 * Draws one row of the content settings according to its type, and turns presses into edits. Rows
 * come with their checked and open states already worked out, and nothing is remembered here. A
 * choice hands editContent a function that works out the new content, while opening and closing
 * goes to the parent under the row's key.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Checkbox } from '@/components/controls/checkbox/checkbox';
import { RadioButton } from '@/components/controls/radio-button/radio-button';
import { RemoteCollapseExpandButton } from '@/components/displays/remote-collapse-expand-button';
import { FolderLine, SpecificContentAWCard } from '@/components/displays/setting-rows/folder-line';
import {
  chooseAll,
  chooseMultiScreen,
  chooseSpecific,
  spreadFolder,
  toggleFolder,
  toggleOwnListInAll,
  toggleOwnListInSpecific,
  type ContentMode,
} from '@/models/display-content';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import type { ContentRow } from './content-rows';
import { editContent } from './edit-content';

interface ContentRowViewProps {
  row: ContentRow;
  /**
   * The key tells the parent which row is meant.
   */
  setIsOpen: (key: string, isOpen: boolean) => void;
}

/**
 * Picks the variant of ContentRow with the given type, so that each row component sees the fields
 * of its own kind.
 */
type RowOf<Type extends ContentRow['type']> = Extract<ContentRow, { type: Type }>;

export function ContentRowView({ row, setIsOpen }: ContentRowViewProps) {
  // Binds the key, so the components below pass on just a boolean.
  const open = (isOpen: boolean) => setIsOpen(row.key, isOpen);
  switch (row.type) {
    case 'mode':
      return <ModeRow row={row} setIsOpen={open} />;
    case 'ownList':
      return <OwnListRow row={row} />;
    // Looks like a checkbox but acts like a radio button: a press while it is checked does
    // nothing, as there is no opposite of all channels to switch to.
    case 'allChannels':
      return (
        <CheckLine
          label="All channels"
          isChecked={row.isChecked}
          onPress={() => !row.isChecked && editContent(chooseAll)}
        />
      );
    case 'list':
      return <ListTitle row={row} setIsOpen={open} />;
    case 'folder':
      return <FolderRow row={row} setIsOpen={open} />;
    // The card gets the artwork's fields and its checked state, but no press handler from here.
    case 'artwork':
      return <SpecificContentAWCard {...row.artwork} checked={row.isChecked} />;
  }
}

interface OpeningRowProps<Type extends ContentRow['type']> {
  row: RowOf<Type>;
  setIsOpen: (isOpen: boolean) => void;
}

/**
 * Mind the order of arguments: editContent hands over the schedule before the folders, while
 * chooseSpecific and chooseMultiScreen take the folders first. The Record type makes a new
 * ContentMode fail to compile until it has an entry here.
 */
const CHOOSE_MODE: Record<ContentMode, () => void> = {
  all: () => editContent(chooseAll),
  specific: () => editContent((held, scheduled, folders) => chooseSpecific(held, folders, scheduled)),
  multiScreen: () => editContent((held, scheduled, folders) => chooseMultiScreen(held, folders, scheduled)),
};

/**
 * Choosing a mode and opening it are separate: the button at the right opens or closes the row
 * without choosing anything, while a press on the title does both.
 */
function ModeRow({ row: { mode, isChecked, isOpen }, setIsOpen }: OpeningRowProps<'mode'>) {
  const [styles, , colors] = useStyles(createStyles);
  const texts = translate('screens.remote.settingsScreen');
  // The specific mode has one text only, so its subtitle is undefined and nothing appears below
  // the title when it opens.
  const [title, subtitle] = {
    all: [texts.sendAllContent, texts.allContentHelper],
    specific: [texts.sendSpecificContent],
    multiScreen: [texts.sendMultiScreen, texts.multiScreenHelper],
  }[mode];
  return (
    <View style={styles.mode}>
      <View style={styles.line}>
        <PressableOpacity
          role="radio"
          aria-checked={isChecked}
          aria-label={title}
          onPress={() => {
            CHOOSE_MODE[mode]();
            // Opens and never closes, so pressing a mode that is already open leaves its rows in
            // view.
            setIsOpen(true);
          }}
          style={styles.choice}
        >
          <RadioButton checked={isChecked} inactiveColor={colors.easyGrey} />
          <Text style={[styles.modeTitle, isChecked && styles.chosen]}>{title}</Text>
        </PressableOpacity>
        <RemoteCollapseExpandButton black aria-label={title} expand={isOpen} setExpand={setIsOpen} />
      </View>
      {isOpen && subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
    </View>
  );
}

/** Names of people's own lists, in English in every language. */
const OWN_LIST_NAMES = {
  displayPortfolio: 'Portfolio',
  displayVault: 'Vault',
  displayWishlist: 'My Favorites',
};

/**
 * The same list can be switched in two modes. For all content, the held content is enough to work
 * out the change; for specific content, the folders and the schedule are needed, too.
 */
const OwnListRow = ({ row: { mode, list, isChecked } }: { row: RowOf<'ownList'> }) => (
  <CheckLine
    label={OWN_LIST_NAMES[list]}
    isChecked={isChecked}
    onPress={() =>
      editContent((held, scheduled, folders) =>
        mode === 'all'
          ? toggleOwnListInAll(held, list)
          : toggleOwnListInSpecific(held, folders, scheduled, list),
      )
    }
  />
);

interface CheckLineProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
}

/**
 * The whole line is a single control with the role and the label, and the Checkbox inside only
 * shows the state.
 */
function CheckLine({ label, isChecked, onPress }: CheckLineProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={isChecked}
      aria-label={label}
      onPress={onPress}
      style={[styles.choice, styles.check]}
    >
      <Checkbox checked={isChecked} />
      <Text style={[styles.label, isChecked && styles.chosen]}>{label}</Text>
    </PressableOpacity>
  );
}

function ListTitle({ row: { list, isOpen }, setIsOpen }: OpeningRowProps<'list'>) {
  const [styles] = useStyles(createStyles);
  const { subscribedChannels, curatedChannels, sets } = translate('screens.remote.settingsScreen');
  // The row's list is the key to its title; collections take the text named sets.
  const title = { subscribedChannels, curatedChannels, collections: sets }[list];
  return (
    <View style={[styles.line, styles.list]}>
      <Text role="heading" style={styles.listTitle}>
        {title}
      </Text>
      <RemoteCollapseExpandButton black aria-label={title} expand={isOpen} setExpand={setIsOpen} />
    </View>
  );
}

/**
 * A folder is toggled on its own, except in the multiScreen mode, where it is chosen like a radio
 * button. There, spreadFolder isn't given the held content, so its result doesn't build on what
 * was chosen before.
 */
function FolderRow({
  row: { mode, list, folder, works, isChecked, isOpen },
  setIsOpen,
}: OpeningRowProps<'folder'>) {
  const [, , colors] = useStyles(createStyles);
  // A folder without download_to_display counts as allowed. The default applies to undefined only,
  // so null disables the folder just as false does.
  const { id, name, creator, cover, download_to_display: isAllowed = true } = folder;
  const isSpread = mode === 'multiScreen';
  // There are two reasons to disable the line: the folder isn't allowed, or it is the one already
  // spread, which a press can't take back. Only the first also gets a veil, so the spread folder
  // keeps its normal look. Unlike the other rows, this one also passes the folder's name to
  // editContent.
  return (
    <FolderLine
      name={name}
      creator={creator}
      cover={cover}
      works={works}
      checked={isChecked}
      mark={isSpread ? <RadioButton checked={isChecked} /> : <Checkbox checked={isChecked} />}
      disabled={!isAllowed || (isSpread && isChecked)}
      veilColor={isAllowed ? undefined : colors.disabled}
      onPress={() =>
        editContent(
          (held, scheduled) =>
            isSpread ? spreadFolder(list, id, scheduled) : toggleFolder(held, list, id, scheduled),
          name,
        )
      }
      isExpanded={isOpen}
      setIsExpanded={setIsOpen}
    />
  );
}

/**
 * The style chosen only sets a colour and has to come last in a style array, or the title's own
 * colour would win. The flex: 1 of choice stretches the pressable area up to the expand button.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    mode: { marginTop: vs(10), paddingVertical: vs(14), borderTopWidth: 1, borderColor: colors.separator },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: hs(12),
      paddingHorizontal: hs(20),
    },
    choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: hs(12), minHeight: 44 },
    modeTitle: { flex: 1, fontFamily: FONTS.bold, fontSize: vs(18), color: colors.title },
    subtitle: {
      paddingHorizontal: hs(20),
      paddingTop: vs(8),
      fontFamily: FONTS.book,
      fontSize: vs(15),
      lineHeight: vs(21),
      color: colors.text,
    },
    check: { paddingHorizontal: hs(20) },
    label: { flex: 1, fontFamily: FONTS.medium, fontSize: vs(16), color: colors.title },
    list: { paddingTop: vs(16), paddingBottom: vs(4) },
    listTitle: { fontFamily: FONTS.medium, fontSize: vs(17), color: colors.title },
    chosen: { color: colors.accentColor },
  });
