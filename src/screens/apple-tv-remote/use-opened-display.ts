import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { leaveDeleted } from '@/actions/display-events/list-events';
import type { DisplayDevice } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setContentLockOverlayVisible, setCurrent, updateRecentDevices } from '@/store/remote';
import { store } from '@/store/store';

interface RemoteParams {
  device?: DisplayDevice;
  /** The display was just paired, and gets its first queue in a moment. */
  afterPairing?: boolean;
}

/** The TV that the route names. An open remote is handed another one when it is opened for that. */
function useRouteDisplay() {
  const { device, afterPairing = false } = (useRoute().params ?? {}) as RemoteParams;
  const navigation = useNavigation();
  const steered = useAppSelector(({ remote }) => remote.current);
  // Opened for the sake of a settings page, the route names none.
  const display =
    device ?? (detectTVType(steered.platform).isNewTVPlatform ? (steered as DisplayDevice) : undefined);
  const id = display?.id;

  const [pairedId, setPairedId] = useState<typeof id>();
  if (afterPairing && pairedId !== id) setPairedId(id);
  useEffect(() => {
    // Else the next TV would inherit it.
    if (afterPairing) navigation.setParams({ afterPairing: undefined } as never);
  }, [afterPairing, navigation]);

  return { display, isJustPaired: id !== undefined && pairedId === id };
}

/** Whichever part of the app finds that the TV has gone lets go of it, and its open remote would have nothing to show. */
function useLeaveWhenGone(isSteered: boolean) {
  const navigation = useNavigation();
  const leave = useEffectEvent(() => {
    const { remote, userData } = store.getState();
    if (remote.current.id === undefined && userData.id && navigation.isFocused()) leaveDeleted();
  });
  const wasSteered = useRef(false);
  useEffect(() => {
    if (wasSteered.current && !isSteered) leave();
    wasSteered.current = isSteered;
  }, [isSteered]);
}

/** Makes the route's TV the one that the person steers; `isSteered` says when that is so. */
export function useOpenedDisplay() {
  const dispatch = useAppDispatch();
  const { display, isJustPaired } = useRouteDisplay();
  const id = display?.id;
  const isSteered = useAppSelector(({ remote }) => id !== undefined && remote.current.id === id);

  useEffect(() => {
    if (id === undefined) return;
    dispatch(updateRecentDevices(id));
    dispatch(setContentLockOverlayVisible(true));
  }, [dispatch, id]);

  useLeaveWhenGone(isSteered);

  // Another display may have been steered from a page above this one.
  useFocusEffect(
    useCallback(() => {
      if (!display || store.getState().remote.current.id === id) return;
      dispatch(setCurrent(display));
      // eslint-disable-next-line react-hooks/exhaustive-deps -- another display, not another report of the same
    }, [dispatch, id]),
  );

  return { display, isJustPaired, isSteered };
}
