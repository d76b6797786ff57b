import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { closeUnavailable } from '@/actions/close-unavailable';
import { getArtworks, getChannels, type MemberChannels } from '@/api/member-content';
import { useWithNews } from '@/hooks/use-with-news';
import type { Artwork } from '@/models/artwork';
import type { Member } from '@/models/member';
import { isAdmin } from '@/models/roles';
import { useAppSelector } from '@/store/hooks';

export interface MemberContent extends MemberChannels {
  artworks: Artwork[];
}

const NOTHING: MemberContent = { artworks: [], artcasts: [], catalogs: [] };

/** What a member shows: all of it, loaded once when the page opens. Administrators see private members too. */
export function useMemberContent({ id, visible }: Member) {
  const { key } = useRoute();
  const isOpenToViewer = useAppSelector(({ userData }) => Boolean(visible) || isAdmin(userData.role_id));
  const [loaded, setContent] = useState<MemberContent>();
  const content = useWithNews(loaded);

  useEffect(() => {
    if (!isOpenToViewer) return;
    let hasLeft = false;
    const load = async () => {
      const channels = await getChannels(id);
      if (hasLeft) return;
      if (!channels) {
        return closeUnavailable(key);
      }
      const artworks = (await getArtworks(id)) ?? [];
      if (!hasLeft) setContent({ ...channels, artworks });
    };
    void load();
    return () => {
      hasLeft = true;
    };
  }, [id, isOpenToViewer, key]);

  return { isOpenToViewer, content: isOpenToViewer ? content : NOTHING };
}
