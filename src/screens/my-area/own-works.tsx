import { StyleSheet, View } from 'react-native';

import { getCollectedArtworks, getPortfolio } from '@/api/own-content';
import { ArtworkList } from '@/components/artwork-card/artwork-list';
import { Header } from '@/components/header/header';
import { UploadAwButton } from '@/components/upload-button/upload-button';
import { usePagedItems } from '@/components/paged-list/use-paged-items';
import type { PageSource } from '@/hooks/pager';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setCollectedArtworks, setPortfolio } from '@/store/my-area';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

const PAGE_SIZE = 15;
const { MY_AREA_PORTFOLIO, MY_AREA_VAULT } = APP_CONTEXTS.MY_AREA;

interface OwnWorksProps {
  title: string;
  context: string;
  source: PageSource<Artwork>;
  /** As the store keeps them. */
  kept: [artworks: Artwork[], setArtworks: (artworks: Artwork[]) => void];
}

function OwnWorks({ title, context, source, kept }: OwnWorksProps) {
  const [styles] = useStyles(createStyles);
  const paging = usePagedItems({ source, pageSize: PAGE_SIZE, kept });
  return (
    <View style={styles.screen}>
      <Header title={title} onBackPress={NavigationService.back} />
      <ArtworkList
        paging={paging}
        place={{ context, from: title, origin: ANALYTICS_ORIGINS.MY_AREA_ARTWORKS_PAGE }}
        showHiddenLabel
      />
      <UploadAwButton />
    </View>
  );
}

export function Portfolio() {
  const dispatch = useAppDispatch();
  const artworks = useAppSelector(({ myArea }) => myArea.portfolio);
  return (
    <OwnWorks
      title={translate('myAreaTitles').myPortfolio}
      context={MY_AREA_PORTFOLIO}
      source={getPortfolio}
      kept={[artworks, (list) => dispatch(setPortfolio(list))]}
    />
  );
}

export function Vault() {
  const dispatch = useAppDispatch();
  const artworks = useAppSelector(({ myArea }) => myArea.collectedArtworks);
  return (
    <OwnWorks
      title={translate('myAreaTitles').myVault}
      context={MY_AREA_VAULT}
      source={getCollectedArtworks}
      kept={[artworks, (list) => dispatch(setCollectedArtworks(list))]}
    />
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.background } });
