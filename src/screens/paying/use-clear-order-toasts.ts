import { useFocusEffect } from '@react-navigation/native';

import { store } from '@/store/store';
import { clearOrderToasts } from '@/store/toast';

/** The word about an order that failed would cover the page's button, and still be there once the next has succeeded. */
export const useClearOrderToasts = () => useFocusEffect(() => void store.dispatch(clearOrderToasts()));
