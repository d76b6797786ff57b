/** Results that are works only: those of one user, and those for a query. */
import { useNavigation } from '@react-navigation/native';

import { searchArtworks, searchArtworksByUser } from '@/api/search';
import { Header } from '@/components/headers/header/header';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';

import { ResultScreen } from './result-screen';
import { ArtworkResults } from './result-tabs';

/** The works that a person has made or uploaded. */
export function ArtworksByUser() {
  const navigation = useNavigation();
  const { userID, userName } = useParams('ArtworksByUser');
  return (
    <ResultScreen
      header={
        <Header back={translate('buttons').back} title={userName} onBackPress={() => navigation.goBack()} />
      }
    >
      <ArtworkResults
        subject={String(userID)}
        source={(limit, offset) => searchArtworksByUser(userID, false, limit, offset)}
      />
    </ResultScreen>
  );
}

/** Opens above the tabs. */
export function ResultsByQuery() {
  const navigation = useNavigation();
  const {
    query = '',
    title,
    backButton = translate('buttons').back,
    noHeader,
  } = useParams('SearchResultByQuery');
  return (
    <ResultScreen
      header={
        <Header back={backButton} title={title} noHeader={noHeader} onBackPress={() => navigation.goBack()} />
      }
    >
      <ArtworkResults subject={query} source={(limit, offset) => searchArtworks(query, limit, offset)} />
    </ResultScreen>
  );
}
