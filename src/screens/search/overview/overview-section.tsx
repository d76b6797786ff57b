import type { ReactNode } from 'react';

import { Banner } from '@/components/cards/banner';
import { ArtcastsList } from '@/components/cards/browse-carousel/artcasts-list';
import { ArworksList } from '@/components/cards/browse-carousel/artworks-list';
import { MediaTypesList } from '@/components/cards/browse-carousel/media-types-list';
import { MembersList } from '@/components/cards/browse-carousel/members-list';
import { MoodsMomentsList } from '@/components/cards/browse-carousel/moods-moments-list';
import { ThemesList } from '@/components/cards/browse-carousel/themes-list';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { translate } from '@/strings/translate';

interface SectionProps {
  data: DiscoverLayoutItem;
  /** The overview is reloading. */
  isRefresh: boolean;
}

const SECTIONS: Record<string, (props: SectionProps) => ReactNode> = {
  'media-types-list': (section) => <MediaTypesList {...section} />,
  'moods-moments-list': (section) => (
    <MoodsMomentsList {...section} from={translate('from').overview} hasBoldTitle />
  ),
  'themes-list': (section) => <ThemesList {...section} />,
  'artcasts-list': ({ data }) => <ArtcastsList data={data} />,
  'artworks-list': ({ data }) => <ArworksList data={data} />,
  'members-list': ({ data }) => <MembersList data={data} />,
  banner: ({ data }) => <Banner data={data} />,
};

/** Renders nothing for types that this version of the app doesn't know. */
export function OverviewSection(section: SectionProps) {
  const { type } = section.data;
  return Object.hasOwn(SECTIONS, type) ? SECTIONS[type](section) : null;
}
