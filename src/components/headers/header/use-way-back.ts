import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

/** Route parameters of a content page for its header. */
export interface ContentPageHeaderParams {
  /** Where the person came from. */
  from?: string;
  /** Shows a cross instead of the back button. */
  closeButton?: boolean;
  /** Called after the page has closed. */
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
