/*
 * Lists the followed genres, with a mark on each row to unfollow and a sheet to add more. The list
 * in the store is the shared state: the paging fills it and the counter takes its length. The
 * screen itself only remembers whether the sheet is open.
 */
import { useState } from 'react';

import { askToUnfollowTheme } from '@/actions/own-lists/follow-theme';
import { getSubscribedThemes } from '@/api/themes';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { inOnePage } from '@/hooks/in-one-page';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSubscribedThemes } from '@/store/my-area';
import { translate } from '@/strings/translate';

import { openGenre } from '../open-genre';
import { FollowedList } from './followed-list';
import { GenreRow } from './genre-row';
import { GenreSheet } from './genre-sheet';

/**
 * Wrapped once, outside the component, so the source stays the same function between renders.
 */
const readFollowed = inOnePage(getSubscribedThemes);

/** Every genre that the person follows. */
export function FollowedGenres() {
  const dispatch = useAppDispatch();
  const followed = useAppSelector(({ myArea }) => myArea.subscribedThemes);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // Pairs the stored list with the way to replace it, so what is read ends up in the store, where
  // other screens can use it.
  const paging = usePagedItems({
    source: readFollowed,
    pageSize: 15,
    kept: [followed, (list) => dispatch(setSubscribedThemes(list))],
  });

  // Here the length is the total, with no separate counter as for members. A press on a row opens
  // the genre, while its mark asks before unfollowing.
  const { genre: one, genres: many } = translate('subtitles');
  return (
    <FollowedList
      title={translate('myAreaTitles').myFavoriteGenres}
      counter={`${followed.length} ${followed.length === 1 ? one : many}`}
      paging={paging}
      getKey={({ id }) => `theme-${id}`}
      renderRow={(genre) => (
        <GenreRow
          genre={genre}
          onPress={() => openGenre(genre)}
          onFollowPress={() => askToUnfollowTheme(genre)}
        />
      )}
      add={{
        icon: 'plus',
        label: translate('headers').addGenreToFavorites,
        invitation: translate('buttons').selectFavoriteThemes,
        onPress: () => setIsSheetOpen(true),
      }}
    >
      <GenreSheet isOpen={isSheetOpen} onClose={() => setIsSheetOpen(false)} />
    </FollowedList>
  );
}
