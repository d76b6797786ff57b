import { type ComponentType, useEffect, useState } from 'react';

import { Loader } from '@/components/basics/loader/loader';
import { BottomWindow } from '@/components/sheets/bottom-modals/bottom-window';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

/** A download that is over by then needs no face. */
const PATIENCE = 250;

interface DialogProps {
  isOpen: boolean;
  onClose: () => void;
}

/**
 * A dialog whose code is fetched when it first opens: cards and rows that could open it stay light. It is
 * mounted from then on, so it closes softly.
 */
export function lazyDialog<Props extends DialogProps>(fetchDialog: () => Promise<ComponentType<Props>>) {
  let fetched: ComponentType<Props> | undefined;

  return function LazyDialog(props: Props) {
    const { isOpen, onClose } = props;
    const [wasOpened, setWasOpened] = useState(isOpen);
    const [Dialog, setDialog] = useState(() => fetched);
    const [isLate, setIsLate] = useState(false);
    if (isOpen && !wasOpened) setWasOpened(true);

    // Once it is there, the dialog does the same.
    useCloseWithPage(isOpen && !Dialog, onClose);

    useEffect(() => {
      if (!isOpen || Dialog) return;
      const timer = setTimeout(() => setIsLate(true), PATIENCE);
      let isWaiting = true;
      fetchDialog().then(
        (component) => {
          fetched = component;
          if (isWaiting) setDialog(() => component);
        },
        () => {
          if (!isWaiting) return;
          showShortToast(translate('alerts').someErrorHappened);
          onClose();
        },
      );
      return () => {
        isWaiting = false;
        clearTimeout(timer);
        setIsLate(false);
      };
      // The caller's handler is another one at every render, and must not begin the download anew.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [isOpen, Dialog]);

    if (!wasOpened) return null;
    if (Dialog) return <Dialog {...props} />;
    return (
      <BottomWindow isOpen={isOpen && isLate} onClose={onClose} onBackdropPress={onClose}>
        <Loader containerStyle={{ pointerEvents: 'none' }} />
      </BottomWindow>
    );
  };
}
