import { useNavigation } from '@react-navigation/native';

import { searchArtcastsByGenre, searchArtworksByGenre, searchCatalogsByGenre } from '@/api/search';
import { Header } from '@/components/headers/header/header';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';

import { ResultScreen } from './result-screen';
import { ResultTabs } from './result-tabs';

/** What there is of a genre such as "Abstract". */
export function ResultsByGenre() {
  const navigation = useNavigation();
  const { genreID = '', genreName = '', from } = useParams('SearchResultByGenre');
  return (
    <ResultScreen
      header={
        <Header back={translate('buttons').back} title={genreName} onBackPress={() => navigation.goBack()} />
      }
    >
      <ResultTabs
        subject={genreID}
        sources={{
          artworks: (limit, offset) => searchArtworksByGenre(genreID, false, limit, offset),
          artcasts: (limit, offset) => searchArtcastsByGenre(genreID, false, limit, offset),
          catalogs: (limit, offset) => searchCatalogsByGenre(genreID, false, limit, offset),
        }}
        initialTab={from === translate('screensNames').artcast ? 'Artcasts' : undefined}
      />
    </ResultScreen>
  );
}
