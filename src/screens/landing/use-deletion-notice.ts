import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { saveToAsyncStorage } from '@/platform/storage';
import { type PageNavigation, useParams } from '@/routes/use-params';

const DELAY = 2000;

/** Stores a note for Home, which reminds the user of the deletion if they sign in again. */
export function useDeletionNotice() {
  const navigation = useNavigation<PageNavigation<'Landing'>>();
  const params = useParams('Landing');

  useEffect(() => {
    if (params.isDeleteModalShow !== true) return;
    const timer = setTimeout(() => {
      void saveToAsyncStorage('deleteModalShow', { isShow: true, userID: params.userID ?? null });
      navigation.setParams({ isDeleteModalShow: null });
    }, DELAY);
    return () => clearTimeout(timer);
  }, [params, navigation]);
}
