/*
 * Flattens the nested content choices into one array of rows, computed afresh from its arguments
 * with no state of its own. Modes hold lists, lists hold folders and folders hold works; a closed
 * parent adds its own row and nothing below it. The folders on offer come from the saved content,
 * while the check marks come from the edited choice and appear only under the mode that choice is
 * in.
 */
import type { ContentFolder, DisplayContent } from '@/models/display';
import {
  getContentMode,
  type ContentMode,
  type DisplayChoice,
  type FolderList,
  type OwnList,
} from '@/models/display-content';

/** Which rows are expanded, by key. */
export type OpenRows = Readonly<Record<string, boolean>>;

interface Row {
  key: string;
  mode: ContentMode;
  isChecked: boolean;
}

export type ContentRow =
  | (Row & { type: 'mode'; isOpen: boolean })
  | (Row & { type: 'ownList'; list: OwnList })
  | (Row & { type: 'allChannels' })
  | (Row & { type: 'list'; list: FolderList; isOpen: boolean })
  | (Row & {
      type: 'folder';
      list: FolderList;
      folder: ContentFolder;
      works: ContentFolder['artworks'];
      isOpen: boolean;
    })
  | (Row & { type: 'artwork'; artwork: ContentFolder['artworks'][number] });

const OWN_LISTS: OwnList[] = ['displayPortfolio', 'displayVault', 'displayWishlist'];
const FOLDER_LISTS: FolderList[] = ['subscribedChannels', 'curatedChannels', 'collections'];

/**
 * Works of the folder itself come first, then those of its nested collections. Nothing removes
 * duplicates, so a work found in both appears twice.
 */
const worksOf = ({ artworks, collections = [] }: ContentFolder) => [
  ...(artworks ?? []),
  ...collections.flatMap((set) => set.artworks ?? []),
];

interface Sources {
  /** Everything that can be chosen. */
  saved: DisplayContent;
  edited: DisplayChoice;
  open: OpenRows;
  isGroup: boolean;
  hasPortfolio: boolean;
}

/** All content choices of a display or group, as one flat list: people have hundreds of channels. */
export function toContentRows({ saved, edited, open, isGroup, hasPortfolio }: Sources): ContentRow[] {
  const held = getContentMode(edited);

  const ownLists = (mode: ContentMode): ContentRow[] =>
    OWN_LISTS.filter((list) => hasPortfolio || list !== 'displayPortfolio').map((list) => ({
      type: 'ownList',
      key: `${mode}-${list}`,
      mode,
      list,
      isChecked: mode === held && edited[list],
    }));

  const folderRows = (mode: ContentMode, list: FolderList, folder: ContentFolder): ContentRow[] => {
    // The mode is part of the key because a group can list the same folder under both 'specific'
    // and 'multiScreen', and each copy must open separately. Folder 7 gives
    // 'specific-collections-7' and its first work 'specific-collections-7-0'; the place keeps
    // repeated works apart.
    const key = `${mode}-${list}-${folder.id}`;
    // Both channel lists share selectedChannelIds, so a channel present in both is checked in
    // both.
    const chosen = list === 'collections' ? edited.selectedCollectionIds : edited.selectedChannelIds;
    const isChecked = mode === held && chosen.includes(folder.id);
    const isOpen = open[key] ?? false;
    const works = worksOf(folder);
    return [
      { type: 'folder', key, mode, list, folder, works, isChecked, isOpen },
      ...(isOpen ? works : []).map((artwork, place): ContentRow => ({
        type: 'artwork',
        key: `${key}-${place}`,
        mode,
        artwork,
        isChecked,
      })),
    ];
  };

  const folders = (mode: ContentMode): ContentRow[] =>
    FOLDER_LISTS.filter((list) => saved[list].length > 0).flatMap((list) => {
      const key = `${mode}-${list}`;
      // Lists start open, unlike modes and folders, which stay closed until the record says
      // otherwise.
      const isOpen = open[key] ?? true;
      return [
        { type: 'list', key, mode, list, isOpen, isChecked: false },
        ...(isOpen ? saved[list].flatMap((folder) => folderRows(mode, list, folder)) : []),
      ];
    });

  // Takes a function instead of rows, so nothing is built for a closed mode.
  const section = (mode: ContentMode, getRows: () => ContentRow[]): ContentRow[] => {
    const isOpen = open[mode] ?? false;
    return [
      { type: 'mode', key: mode, mode, isOpen, isChecked: mode === held },
      ...(isOpen ? getRows() : []),
    ];
  };

  return [
    ...section('all', () => [
      ...ownLists('all'),
      { type: 'allChannels', key: 'allChannels', mode: 'all', isChecked: held === 'all' },
    ]),
    ...section('specific', () => [...ownLists('specific'), ...folders('specific')]),
    ...(isGroup ? section('multiScreen', () => folders('multiScreen')) : []),
  ];
}
