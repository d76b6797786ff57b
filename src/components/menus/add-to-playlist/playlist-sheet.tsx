/*
 * Lets people pick a playlist for the given works, or name a new one in a form stacked on top.
 * `usePlaylists` loads the list on opening, and the body shows a loader, a failure with a retry,
 * or the choice. Picking waits for the request and closes only on success; creating closes at once
 * and lets the request finish in the background. Both read the works through `getArtworks` at that
 * moment, not when the sheet opens.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { addToPlaylist, createPlaylist } from '@/actions/own-lists/add-to-playlist';
import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import { useOneRun } from '@/hooks/use-one-run';
import { uniqueById } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import { easeLayout } from '@/platform/eased-layout';
import { KEYBOARD_DISMISS_MODE } from '@/platform/keyboard';
import { translate } from '@/strings/translate';
import { containString } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import type { AWsAddToPlaylistModalProps } from './props';
import { PlaylistCard } from './playlist-card';
import { PlaylistNameForm } from './playlist-name-form';
import { SearchInput } from './search-input';
import { usePlaylists } from './use-playlists';

/** Number of playlists from which the search field is shown. */
const SEARCHED_FROM = 5;

export function PlaylistSheet({
  isOpen,
  onClose,
  onAllModalClose,
  artworks,
  getSelectedArtworksByOrder,
}: AWsAddToPlaylistModalProps) {
  const [styles] = useStyles(createStyles);
  const { playlists, retry } = usePlaylists(isOpen);
  const { isRunning: isAdding, run } = useOneRun();
  /** Undefined until people open or close the name form: it then opens by itself if there are no playlists. */
  const [isNaming, setIsNaming] = useState<boolean>();
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setIsNaming(undefined);
  }
  // Loading (undefined) and 'failed' both give false, so the name form opens by itself only after
  // an empty list has arrived.
  const hasNone = Array.isArray(playlists) && !playlists.length;

  // Where the parent supplies `onAllModalClose`, closing goes past this sheet to the dialog below.
  const closeAll = onAllModalClose ?? onClose;
  const getArtworks = () => uniqueById(getSelectedArtworksByOrder?.() ?? artworks);

  // Counts changes of `isOpen`, closings included. If adding starts at 2, closing makes it 3 and
  // reopening 4, so the late response finds 2 !== 4 and leaves the new opening alone. It is a ref
  // because the waiting function must see the current count, not the one of its render.
  const openings = useRef(0);
  useEffect(() => {
    openings.current++;
  }, [isOpen]);

  const add = async (playlist: Channel) => {
    const opening = openings.current;
    const isAdded = await addToPlaylist(playlist, getArtworks());
    // The sheet may have been closed and reopened during the request.
    if (isAdded && opening === openings.current) closeAll();
  };
  const create = (name: string) => {
    // Closes without waiting for the response, which toasts report: by then people may be in another menu, which must
    // stay open.
    closeAll();
    void createPlaylist(name, getArtworks());
  };

  const { add: addText, artworksToPlaylist, createNewPlaylist } = translate('addToPlaylistModal');
  // `??` matters for the name form: once people close it, `isNaming` is false and stays decisive,
  // whereas `||` would fall back to `hasNone` and keep the form open over an empty list.
  return (
    <AppleLikeModal
      isOpen={isOpen}
      onClose={closeAll}
      onSubmit={() => setIsNaming(true)}
      titleText={`${addText} ${artworks.length} ${artworksToPlaylist}`}
      submitText={createNewPlaylist}
      closeText={translate('buttons').close}
    >
      {!playlists || isAdding ? (
        <Loader type="inline" size="small" containerStyle={styles.loader} />
      ) : playlists === 'failed' ? (
        <View style={styles.failure}>
          <Text style={styles.text}>{translate('alerts').oopsSomethingWrong}</Text>
          <SubmitButton title={translate('buttons').tryAgain} onPress={retry} />
        </View>
      ) : (
        <PlaylistChoice playlists={playlists} onPick={(playlist) => void run(() => add(playlist))} />
      )}
      <PlaylistNameForm
        isOpen={isOpen && (isNaming ?? hasNone)}
        onClose={() => setIsNaming(false)}
        onCreate={create}
      />
    </AppleLikeModal>
  );
}

interface PlaylistChoiceProps {
  playlists: Channel[];
  onPick: (playlist: Channel) => void;
}

/**
 * The search text lives here, so it is lost whenever the loader takes this component's place.
 */
function PlaylistChoice({ playlists, onPick }: PlaylistChoiceProps) {
  const [styles] = useStyles(createStyles);
  const [query, setQuery] = useState('');
  const find = (text: string) => playlists.filter(({ name }) => containString(name, text));
  const found = find(query);

  // Eases the layout only if the number of rows changes: going from 8 matches to 3 does, swapping
  // 3 for another 3 does not. `easeLayout` comes before `setQuery`, ahead of the render that it is
  // meant to ease.
  const search = (text: string) => {
    if (find(text).length !== found.length) easeLayout();
    setQuery(text);
  };
  // The field depends on all playlists, not on the matches, so it doesn't vanish while people
  // type.
  return (
    <View style={styles.choice}>
      {playlists.length >= SEARCHED_FROM && <SearchInput isOnSheet value={query} setValue={search} />}
      <FlatList
        data={found}
        keyExtractor={({ id }) => String(id)}
        keyboardDismissMode={KEYBOARD_DISMISS_MODE}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={<Text style={styles.text}>{translate('addToPlaylistModal').nothingFound}</Text>}
        renderItem={({ item }) => <PlaylistCard playlist={item} onPress={() => onPick(item)} />}
      />
    </View>
  );
}

function Line() {
  const [styles] = useStyles(createStyles);
  return <View style={styles.line} />;
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    loader: { justifyContent: 'center', height: 160 },
    failure: { gap: 16, marginHorizontal: 40, marginVertical: 16 },
    choice: { flexShrink: 1, marginHorizontal: 28 },
    list: { flexGrow: 0, flexShrink: 1, marginTop: 8 },
    line: { height: 1, backgroundColor: colors.separator },
    text: {
      paddingVertical: 16,
      fontFamily: FONTS.book,
      fontSize: 16,
      textAlign: 'center',
      color: colors.text,
    },
  });
