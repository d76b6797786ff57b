/*
 * Offers all genres in a searchable sheet where a press on a row follows or unfollows. The genres
 * are read into the store and searched there, so typing sends no query to the source. The number
 * of followed genres decides whether the button asks for more or closes the sheet.
 */
import { useState } from 'react';

import { toggleFollowedTheme } from '@/actions/own-lists/follow-theme';
import { getAllThemes } from '@/api/themes';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { inOnePage } from '@/hooks/in-one-page';
import { setThemes } from '@/store/art-metadata';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { containString } from '@/strings/words';

import { ChoiceSheet, type SheetProps } from './choice-sheet';
import { GenreRow } from './genre-row';

/** Recommendations are based on at least this many genres. */
const FEWEST = 3;

const readAll = inOnePage(getAllThemes);

/** All genres, to follow or not. */
export function GenreSheet(props: SheetProps) {
  const dispatch = useAppDispatch();
  const genres = useAppSelector(({ artMetadata }) => artMetadata.themes);
  // With 2 followed genres the button still asks for more; the third makes it active.
  const isEnough = useAppSelector(({ myArea }) => myArea.subscribedThemes.length >= FEWEST);
  // Survives closing as long as the parent keeps the sheet mounted and only switches isOpen.
  const [query, setQuery] = useState('');
  const paging = usePagedItems({
    source: readAll,
    pageSize: 30,
    kept: [genres, (list) => dispatch(setThemes(list))],
  });
  const { selectThreeOrMore } = translate('buttons');

  // Only the items of the paging are replaced, by a filtered copy; the stored list stays whole, so
  // clearing the query brings every genre back.
  return (
    <ChoiceSheet
      {...props}
      title={translate('headers').addGenreToFavorites}
      query={query}
      setQuery={setQuery}
      placeholder={translate('placeholders').findGenre}
      paging={{ ...paging, items: genres.filter(({ name }) => containString(name, query)) }}
      getKey={({ id }) => `theme-${id}`}
      renderRow={(genre) => <GenreRow genre={genre} onPress={() => void toggleFollowedTheme(genre, true)} />}
      demand={isEnough ? undefined : selectThreeOrMore}
    />
  );
}
