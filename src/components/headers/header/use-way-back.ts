import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

/** What the route of a content page tells its header. */
export interface ContentPageHeaderParams {
  /** Where the person came from. */
  from?: string;
  /** A cross in place of the way back. */
  closeButton?: boolean;
  /** Runs after the page has closed. */
  onBackPress?: () => void;
}

export function useWayBack() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ page: ContentPageHeaderParams | undefined }>>();
  const leave = () => {
    navigation.goBack();
    params?.onBackPress?.();
  };
  return { ...params, leave };
}
