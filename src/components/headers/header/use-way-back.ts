import { useNavigation } from '@react-navigation/native';

import { useParams } from '@/routes/use-params';

/** For the pages of works, channels and members, whose headers read the same params. */
export function useWayBack() {
  const navigation = useNavigation();
  const { from, closeButton, onBackPress } = useParams('Devozor');
  const leave = () => {
    navigation.goBack();
    onBackPress?.();
  };
  return { from, closeButton, leave };
}
