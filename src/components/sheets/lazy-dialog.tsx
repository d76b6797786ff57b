import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';

import { offerUpdate } from '@/alerts/offer-update';
import { Loader } from '@/components/basics/loader/loader';
import { BottomWindow } from '@/components/sheets/bottom-modals/bottom-window';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

/** The loader shows only if the download takes longer than this, in milliseconds. */
const PATIENCE = 250;

interface DialogProps {
  isOpen: boolean;
  onClose: () => void;
}

/**
 * A dialog whose code is loaded when it first opens, so that cards and rows that could open it stay light. It then
 * stays mounted, so that its closing animation can run.
 */
export function lazyDialog<Props extends DialogProps>(fetchDialog: () => Promise<ComponentType<Props>>) {
  let fetched: ComponentType<Props> | undefined;

  return function LazyDialog(props: Props) {
    const { isOpen, onClose } = props;
    const [wasOpened, setWasOpened] = useState(isOpen);
    const [Dialog, setDialog] = useState(() => fetched);
    const [isLate, setIsLate] = useState(false);
    if (isOpen && !wasOpened) setWasOpened(true);

    // Once loaded, the dialog does this itself.
    useCloseWithPage(isOpen && !Dialog, onClose);

    const giveUp = useEffectEvent(async () => {
      onClose();
      if (!(await offerUpdate())) showShortToast(translate('alerts').someErrorHappened);
    });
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
          if (isWaiting) void giveUp();
        },
      );
      return () => {
        isWaiting = false;
        clearTimeout(timer);
        setIsLate(false);
      };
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
