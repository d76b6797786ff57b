/** What the person has saved, added and followed; up to date on every screen. */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';
import type { ArtTheme } from '@/models/theme';
import { useAppSelector } from '@/store/hooks';
import {
  selectAddedChannelIds,
  selectFollowedMemberIds,
  selectFollowedThemeIds,
  selectSavedIds,
} from '@/store/my-area-selectors';

export const useIsSaved = (artworkId: Artwork['id']) =>
  useAppSelector((state) => selectSavedIds(state).has(artworkId));

/** For artcasts and catalogues. */
export const useIsAdded = (channelId: Channel['id']) =>
  useAppSelector((state) => selectAddedChannelIds(state).has(channelId));

export const useIsFollowed = (memberId: Member['id']) =>
  useAppSelector((state) => selectFollowedMemberIds(state).has(memberId));

export const useIsThemeFollowed = (themeId: ArtTheme['id']) =>
  useAppSelector((state) => selectFollowedThemeIds(state).has(themeId));
