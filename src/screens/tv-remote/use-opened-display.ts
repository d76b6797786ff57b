import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { leaveDeleted } from '@/actions/displays/display-events/list-events';
import type { DisplayDevice } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { type PageNavigation, useParams } from '@/routes/use-params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setContentLockOverlayVisible, setCurrent, updateRecentDevices } from '@/store/remote';
import { store } from '@/store/store';

/** The TV in the route's params. They change if another TV is opened while the remote is open. */
function useRouteDisplay() {
  const { device, afterPairing = false } = useParams('AppleTVRemote');
  const navigation = useNavigation<PageNavigation<'AppleTVRemote'>>();
  const steered = useAppSelector(({ remote }) => remote.current);
  // Opened for a settings page, the route names no TV: use the steered one.
  const display =
    device ?? (detectTVType(steered.platform).isNewTVPlatform ? (steered as DisplayDevice) : undefined);
  const id = display?.id;

  const [pairedId, setPairedId] = useState<typeof id>();
  if (afterPairing && pairedId !== id) setPairedId(id);
  useEffect(() => {
    // Otherwise the next TV opened here would count as just paired.
    if (afterPairing) navigation.setParams({ afterPairing: undefined });
  }, [afterPairing, navigation]);

  return { display, isJustPaired: id !== undefined && pairedId === id };
}

/** Closes the remote when its TV was deleted: any part of the app can notice that and clear the steered display. */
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

/** Makes the route's TV the steered one; `isSteered` is true once it is. */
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

  // A page above this one may have steered another display.
  useFocusEffect(
    useCallback(() => {
      if (!display || store.getState().remote.current.id === id) return;
      dispatch(setCurrent(display));
      // eslint-disable-next-line react-hooks/exhaustive-deps -- another display, not another report of the same
    }, [dispatch, id]),
  );

  return { display, isJustPaired, isSteered };
}
