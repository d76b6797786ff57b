/** Results that are works only: those of one user, and those for a query. */
import { useNavigation, useRoute } from '@react-navigation/native';

import { searchArtworks, searchArtworksByUser } from '@/api/search';
import { Header } from '@/components/headers/header/header';
import { translate } from '@/strings/translate';

import { ResultScreen } from './result-screen';
import { ArtworkResults } from './result-tabs';

interface UserParams {
  userID?: number;
  userName?: string;
}

/** The works that a person has made or uploaded. */
export function ArtworksByUser() {
  const navigation = useNavigation();
  const { userID, userName } = (useRoute().params ?? {}) as UserParams;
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

interface QueryParams {
  query?: string;
  title?: string;
  /** The back button's label. */
  backButton?: string;
  noHeader?: boolean;
}

/** Opens above the tabs. */
export function ResultsByQuery() {
  const navigation = useNavigation();
  const {
    query = '',
    title,
    backButton = translate('buttons').back,
    noHeader,
  } = (useRoute().params ?? {}) as QueryParams;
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
