/**
 * What each section type of the published My area structure renders, and in which tabs beside "All". A new
 * section takes one row here. A type without a row renders nothing, so the service may publish types that
 * this version of the app doesn't know.
 */
import type { ReactNode } from 'react';

import type { MyAreaLayoutItem } from '@/api/configuration-files';

import { PortfolioSection, SavedArtworksSection, VaultSection } from './sections/artworks-section';
import { CatalogsSection, PlaylistsSection, SavedArtcastsSection } from './sections/channels-section';
import { DisplaysSection } from './sections/displays-section';
import { MembersSection } from './sections/members-section';
import { BioSection, ContactsSection } from './sections/person-sections';
import { PlaybackQueueSection } from './sections/queue-section';
import { RecentlyPlayedSection } from './sections/recently-played-section';
import { ThemesSection } from './sections/themes-section';

export type MyAreaTabName = 'all' | 'art' | 'playlists' | 'displays';

interface SectionType {
  tab?: Exclude<MyAreaTabName, 'all'>;
  render: (section: MyAreaLayoutItem, tab: MyAreaTabName) => ReactNode;
}

/** The two misspelt names are those of the published file. */
const SECTIONS: Partial<Record<string, SectionType>> = {
  'playback-queue': {
    tab: 'playlists',
    render: (section) => <PlaybackQueueSection section={section} />,
  },
  porfolio: { tab: 'art', render: (section) => <PortfolioSection section={section} /> },
  vault: { tab: 'art', render: (section) => <VaultSection section={section} /> },
  'favorite-members': { tab: 'art', render: (section) => <MembersSection section={section} /> },
  catalogs: { tab: 'art', render: (section) => <CatalogsSection section={section} /> },
  'favorite-artworks': { tab: 'playlists', render: (section) => <SavedArtworksSection section={section} /> },
  artcasts: { tab: 'playlists', render: (section) => <SavedArtcastsSection section={section} /> },
  playlists: {
    tab: 'playlists',
    // Otherwise this tab would be empty for users without playlists.
    render: (section, tab) => <PlaylistsSection section={section} isInvited={tab === 'playlists'} />,
  },
  displays: { tab: 'displays', render: (section) => <DisplaysSection section={section} /> },
  themes: { render: (section) => <ThemesSection section={section} /> },
  'cantacts-socials': { render: (section) => <ContactsSection section={section} /> },
  bio: { render: (section) => <BioSection section={section} /> },
  'recently-played-content': { render: (section) => <RecentlyPlayedSection section={section} /> },
};

export const isSectionOf = (tab: MyAreaTabName, { type }: MyAreaLayoutItem) =>
  Object.hasOwn(SECTIONS, type) && (tab === 'all' || SECTIONS[type]?.tab === tab);

export const renderSection = (section: MyAreaLayoutItem, tab: MyAreaTabName) =>
  SECTIONS[section.type]?.render(section, tab);
