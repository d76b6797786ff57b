/*
 * Wraps a folder row for single-choice lists: it remembers whether the folder is expanded, joins
 * its works into one list and decides when the row can be pressed.
 */
import { useState } from 'react';

import { RadioButton } from '@/components/controls/radio-button/radio-button';
import type { ContentFolder } from '@/models/display';
import { easeLayout } from '@/platform/eased-layout';

import { FolderLine, SpecificContentAWCard, type FolderArtwork } from './folder-line';

/**
 * White with an alpha of 80 in hexadecimal, 128 of 255, so about half of the row shows through.
 */
const FOLDER_VEIL = '#ffffff80';

interface MultiScreenFolderProps extends Pick<ContentFolder, 'name' | 'creator' | 'cover'> {
  artworks?: FolderArtwork[];
  collections?: { artworks: FolderArtwork[] }[];
  checked: boolean;
  /** False: it can't be shown on displays. */
  download_to_display?: boolean;
  /**
   * Not called for a folder that isn't allowed on displays, nor for a checked one unless `isAATV`
   * is set.
   */
  onPress: () => void;
  /** On TV apps a second press deselects it. */
  isAATV?: boolean;
}

/** A channel or a set in a list with a single choice. */
export function MultiScreenFolder({
  artworks = [],
  collections = [],
  checked,
  download_to_display: isAllowed = true,
  isAATV = false,
  ...folder
}: MultiScreenFolderProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  // Direct works come first, then those of each collection in order: 2 artworks and collections of
  // 3 and 1 give 6 rows.
  const works = [...artworks, ...collections.flatMap((set) => set.artworks)];
  return (
    <>
      <FolderLine
        {...folder}
        works={works}
        checked={checked}
        mark={<RadioButton checked={checked} />}
        disabled={!isAllowed || (checked && !isAATV)}
        veilColor={isAllowed ? undefined : FOLDER_VEIL}
        isExpanded={isExpanded}
        setIsExpanded={(expand) => {
          easeLayout();
          setIsExpanded(expand);
        }}
      />
      {isExpanded &&
        works.map((artwork) => <SpecificContentAWCard key={artwork.id} {...artwork} checked={checked} />)}
    </>
  );
}
