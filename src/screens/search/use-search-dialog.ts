import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { isMove } from '@/routes/moves';
import { NavigationService } from '@/routes/navigation-service';

/**
 * Whether the search dialog is open. It reopens when the user goes back from a page opened from it, but not
 * when a link from elsewhere leads to Search and closes that page.
 */
export function useSearchDialog() {
  const [isOpen, setIsOpen] = useState(false);
  const isExpected = useRef(false);
  const navigation = useNavigation();
  const close = () => setIsOpen(false);

  useEffect(() => {
    let cameByName = false;
    const removeActionListener = NavigationService.getNavigator()?.addListener(
      '__unsafe_action__',
      ({ data: { action } }) => {
        cameByName = isMove(action);
      },
    );
    const removeFocusListener = navigation.addListener('focus', () => {
      if (isExpected.current && !cameByName) setIsOpen(true);
      isExpected.current = false;
    });
    return () => {
      removeActionListener?.();
      removeFocusListener();
    };
  }, [navigation]);

  return {
    isOpen,
    open: () => setIsOpen(true),
    close,
    leave: () => {
      isExpected.current = true;
      setIsOpen(false);
    },
  };
}
