import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { saveToAsyncStorage } from '@/platform/storage';

const DELAY = 2000;

interface LandingParams {
  /** The person has just asked to delete their account. */
  isDeleteModalShow?: boolean | null;
  userID?: number;
}

/** Stores a note for Home, which reminds the user of the deletion if they sign in again. */
export function useDeletionNotice() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ Landing: LandingParams | undefined }, 'Landing'>>();

  useEffect(() => {
    if (params?.isDeleteModalShow !== true) return;
    const timer = setTimeout(() => {
      void saveToAsyncStorage('deleteModalShow', { isShow: true, userID: params.userID ?? null });
      navigation.setParams({ isDeleteModalShow: null } as never);
    }, DELAY);
    return () => clearTimeout(timer);
  }, [params, navigation]);
}
