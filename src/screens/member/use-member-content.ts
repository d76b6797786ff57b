/*
 * Loads a member's content in two steps, channels first and artworks after them, and gives it out
 * only when both are there, so the page can decide on its tabs at once.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { closeUnavailable } from '@/actions/close-unavailable';
import { getArtworks, getChannels, type MemberChannels } from '@/api/member-content';
import { useRead } from '@/hooks/use-read';
import { useWithNews } from '@/hooks/use-with-news';
import type { Artwork } from '@/models/artwork';
import type { Member } from '@/models/member';
import { isAdmin } from '@/models/roles';
import { useAppSelector } from '@/store/hooks';

export interface MemberContent extends MemberChannels {
  artworks: Artwork[];
}

const NOTHING: MemberContent = { artworks: [], artcasts: [], catalogs: [] };

/** All content of a member, loaded once when the page opens. Administrators see private members, too. */
export function useMemberContent({ id, visible }: Member) {
  const { key } = useRoute();
  const isOpenToViewer = useAppSelector(({ userData }) => Boolean(visible) || isAdmin(userData.role_id));
  const [channels, setChannels] = useState<MemberChannels>();
  const [loaded, setContent] = useState<MemberContent>();
  const content = useWithNews(loaded);

  useRead(
    isOpenToViewer ? id : null,
    () => getChannels(id),
    (answer) => {
      // Without an answer channels stays undefined, which holds back the artworks, and
      // closeUnavailable gets the key of this route.
      setChannels(answer);
      if (!answer) closeUnavailable(key);
    },
  );
  // The key is null until the channels are in. An undefined answer counts as no artworks, so the
  // channels still show.
  useRead(
    channels ? id : null,
    () => getArtworks(id),
    (artworks = []) => channels && setContent({ ...channels, artworks }),
  );

  // Empty lists rather than undefined, which would keep the page on its loader.
  return { isOpenToViewer, content: isOpenToViewer ? content : NOTHING };
}
