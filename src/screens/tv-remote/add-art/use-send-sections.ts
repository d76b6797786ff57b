import type { TvShipment } from '@/actions/displays/send-to-tv';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { selectTvSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioByKey, selectVaultByKey } from '@/store/my-area-selectors';
import { countQueue } from '@/store/queue-selectors';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import { getArtworkImage } from '@/view-models/artwork-media';
import { getChannelImage } from '@/view-models/channel';
import { normilizeLink } from '@/view-models/media-links';

import type { SendCard } from './card-row';
import { useAddArtContent } from './use-add-art-content';

type Send = (type: TvShipment['type'], channel?: Pick<Channel, 'id' | 'name'>) => Promise<void>;

export interface SendSection {
  title: string;
  cards: SendCard[] | null | undefined;
  onRetry?: () => void;
}

const countLine = (count: number) => `${count} ${translate('appleTVRemote').artworks}`;
const countLineIfAny = (count?: number) => (count ? countLine(count) : undefined);

/** The phone's own queue, unless it is empty. */
function useQueueSection(send: Send): SendSection | false {
  const { currentArtwork, playlist } = useAppSelector(({ videoPlayer }) => videoPlayer);
  const texts = translate('appleTVRemote');
  return (
    Boolean(currentArtwork) && {
      title: texts.queueSectionTitle,
      cards: [
        {
          key: 'queue',
          title: texts.sendPlaybackQueue,
          subtitle: countLine(countQueue(playlist)),
          icon: 'queue',
          onPress: () => void send('QUEUE'),
        },
      ],
    }
  );
}

/** Saved works, portfolio and vault. */
function useMyAreaCards(send: Send, found: ReturnType<typeof useAddArtContent>): SendCard[] {
  const { accentColor } = useAppearance();
  const { favoritesCounter, portfolioCounter, vaultCounter } = useAppSelector(
    (state) => state.contentCounters,
  );
  const portfolio = useAppSelector((state) => selectPortfolioByKey(state)[0]) ?? found.portfolio;
  const vault = useAppSelector((state) => selectVaultByKey(state)[0]) ?? found.vault;
  const texts = translate('appleTVRemote');
  const pictureOf = (item?: Artwork | ArtworkSet) => {
    const path = (item && 'artworks' in item ? item.artworks[0] : (item as Artwork))?.thumbnail_path;
    return path ? getArtworkImage(path) : undefined;
  };

  const cards: (SendCard | false)[] = [
    favoritesCounter > 0 && {
      key: 'favorites',
      title: texts.sendMyFavorites,
      subtitle: countLine(favoritesCounter),
      icon: 'saved',
      containerStyles: { backgroundColor: accentColor },
      onPress: () => void send('FAVORITES'),
    },
    Boolean(portfolio) && {
      key: 'portfolio',
      title: texts.sendMyPortfolio,
      subtitle: countLine(portfolioCounter),
      image: pictureOf(portfolio),
      onPress: () => void send('PORTFOLIO'),
    },
    Boolean(vault) && {
      key: 'vault',
      title: texts.sendMyVault,
      subtitle: countLine(vaultCounter),
      image: pictureOf(vault),
      onPress: () => void send('VAULT'),
    },
  ];
  return cards.filter((card) => card !== false);
}

function useDiscoverCards(send: Send): SendCard[] {
  const { colors } = useAppearance();
  const moodsMoments = useAppSelector(({ artMetadata }) => artMetadata.moodsMoments);
  const texts = translate('appleTVRemote');
  return [
    {
      key: 'editors',
      title: texts.sendEditorsPicks,
      subtitle: texts.curatedByOrvo,
      icon: 'editors',
      containerStyles: { backgroundColor: colors.turquoise },
      onPress: () => void send('EDITORS'),
    },
    ...moodsMoments.map(({ id, text, amount, thumbnailPath }) => ({
      key: String(id),
      title: text,
      subtitle: countLineIfAny(amount),
      image: { uri: normilizeLink(thumbnailPath) },
      onPress: () => void send('CHANNEL', { id, name: text }),
    })),
  ];
}

/** All that can be sent to the TV, section by section. */
export function useSendSections(send: Send): SendSection[] {
  const content = useAddArtContent();
  const lists = useAppSelector(({ myArea }) => myArea);
  const hasRecommendations = useAppSelector(({ layouts }) =>
    Boolean(layouts.artcastsRecommendationLayout?.ids?.length),
  );
  const hidesDiscover = useAppSelector((state) => Boolean(selectTvSettings(state)?.appearance?.hideDiscover));
  const queue = useQueueSection(send);
  const myArea = useMyAreaCards(send, content);
  const discover = useDiscoverCards(send);
  const texts = translate('appleTVRemote');

  const toCards = (channels: Channel[]) =>
    channels.map((channel): SendCard => ({
      key: String(channel.id),
      title: channel.name,
      subtitle: countLineIfAny(channel.total_artworks),
      image: getChannelImage(channel),
      onPress: () => void send('CHANNEL', channel),
    }));
  const ownChannels = (title: string, channels: Channel[]) =>
    channels.length > 0 && { title, cards: toCards(channels) };
  const { recommended, featured } = content;

  const sections: (SendSection | false)[] = [
    queue,
    ownChannels(texts.myArtcastsSectionTitle, lists.subscribedArtcasts),
    ownChannels(texts.myCatalogsSectionTitle, [...lists.subscribedCatalogs, ...lists.catalogs]),
    ownChannels(texts.myPlaylistsSectionTitle, lists.artcasts),
    myArea.length > 0 && { title: texts.myAreaSectionTitle, cards: myArea },
    // Hidden without ids, as nothing will load, and when all their channels have been deleted.
    hasRecommendations &&
      recommended?.length !== 0 && {
        title: texts.recommendSectionTitle,
        cards: recommended && toCards(recommended),
      },
    !hidesDiscover && { title: texts.discoverSectionTitle, cards: discover },
    {
      title: texts.artcastsSectionTitle,
      cards: featured && toCards(featured),
      onRetry: content.retryFeatured,
    },
  ];
  return sections.filter((section) => section !== false);
}
