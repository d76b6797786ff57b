/*
 * Checks, whenever the screen gains focus or the devices or the steered display change, whether
 * that display belongs on this screen. whichDisplay decides from the current display, the device
 * list and the one saved last; settle then stays, selects another display or navigates away.
 * Separately, each newly steered display with a numeric id is saved for that decision.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { isBeingUnpaired } from '@/actions/displays/unpair-display';
import type { DisplayDevice } from '@/models/display';
import { findGroupOf } from '@/models/display-groups';
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';
import { rememberPlace } from '@/routes/place';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setCurrent, updateRecentDevices, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

import { whichDisplay } from './which-display';

const LAST_STEERED = 'currentRemote';

/**
 * Reads the store at the moment of the call, so that after an await settle judges the present
 * state and not the rendered one.
 */
const remote = () => store.getState().remote;

/** Makes sure that the steered display is an older player; all others have their own remote. */
export function useSteeredPlayer() {
  const dispatch = useAppDispatch();
  const page = useRoute();
  const isFocused = useIsFocused();
  const devices = useAppSelector((state) => state.remote.devices);
  const current = useAppSelector((state) => state.remote.current);
  const { id, platform } = current;

  const settle = useEffectEvent(async (isWanted: () => boolean) => {
    // Taken before the storage is read and asked again afterwards; without a way, settle stops.
    const here = rememberPlace(isWanted, page);
    const lastSteered = await getFromAsyncStorage<CurrentDisplay>(LAST_STEERED).catch(() => null);
    const way = here();
    // While it is being unpaired, it may be missing in the list already: what follows, the unpairing decides.
    if (!way || isBeingUnpaired(remote().current.id)) return;
    const answer = whichDisplay(remote().current, remote().devices, lastSteered as never);
    switch (answer.is) {
      case 'right':
        if (typeof id === 'number') dispatch(updateRecentDevices(id));
        return;
      case 'group':
        return way.navigateWithoutBackAction('RemoteGroup');
      case 'tvApp':
        way.navigate('Home');
        dispatch(setCurrent(answer.display));
        return way.navigate('AppleTVRemote', { device: answer.display as DisplayDevice });
      case 'other':
        // A changed id runs the effect again, which then judges the new display.
        return void dispatch(
          setCurrent({ ...answer.display, isInGroup: Boolean(findGroupOf(devices, answer.display.id)) }),
        );
      case 'none':
        way.back();
        return way.navigate('AddDisplay');
    }
  });
  useEffect(() => {
    if (!isFocused) return;
    let isWanted = true;
    void settle(() => isWanted);
    // Marks a run still waiting for storage as unwanted once a newer one starts or the screen
    // loses focus.
    return () => {
      isWanted = false;
    };
  }, [isFocused, devices, id, platform]);

  const remember = useEffectEvent(
    () => void saveToAsyncStorage(LAST_STEERED, current).catch(() => undefined),
  );
  // Later changes to the same display aren't saved, as only the id triggers this.
  useEffect(() => {
    if (typeof id === 'number') remember();
  }, [id]);

  return id;
}
