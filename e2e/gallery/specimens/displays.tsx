/*
 * Shows display rows, a display group, locked content, banners and a sample screen, most of them
 * fed by the three fixed displays declared below. `DisplayRows` keeps its selection in local
 * state, whereas `LockedContent` switches its overlay on through the app's store. The other
 * specimens have fixed props and empty press handlers.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/basics/text/text';
import { Banner } from '@/components/cards/banner';
import { RemoteDeviceButton } from '@/components/displays/display-rows/remote-device-button';
import { RemoteGroupDeiviceButtons } from '@/components/displays/display-rows/remote-group-device-buttons';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { RemoteMinimizeHint } from '@/components/displays/remote-minimize-hint';
import { convertServerSettingsObject } from '@/models/convert-server-settings';
import type { DisplayDevice } from '@/models/display';
import { Displays } from '@/screens/displays-sample/displays';
import { setContentLockOverlayVisible } from '@/store/remote';
import { store } from '@/store/store';

/**
 * The flags are the strings 'true', not booleans. They are input for
 * `convertServerSettingsObject`, and only its result is given to a display.
 */
const flags = { isLocked: 'true', useLockCode: 'true', lockContent: 'true', lockCode: '4321' };
const settings = convertServerSettingsObject({ Info: {}, lock: flags });
/**
 * Order and ids are relied on below. The first entry is the only one with settings and serves as
 * the locked display, id 1 gets the lock and id 3 the disabled look, and the first two entries
 * make up the group.
 */
const displays: DisplayDevice[] = [
  { id: 1, name: 'Living Room', platform: 'tvOS', is_online: true, settings },
  { id: 2, name: 'A display with a name that is far too long for its row', platform: 'webOS' },
  { id: 3, name: 'Reception', platform: 'minix' },
];

/**
 * Holds a single id, so choosing one row deselects the previous one. It starts undefined, which
 * matches no display, and the row hands its display back to `onPress`, from which the id is taken.
 */
export function DisplayRows() {
  const [selected, setSelected] = useState<number>();
  return displays.map((display) => (
    <RemoteDeviceButton
      key={display.id}
      data={display}
      isSelected={selected === display.id}
      isDisabled={display.id === 3}
      withLock={display.id === 1}
      onPress={({ id }) => setSelected(id)}
    />
  ));
}

/**
 * slice(0, 2) takes displays 1 and 2, and only id 1 is listed as selected, so the group has one
 * device of each kind.
 */
export const DisplayGroupCard = () => (
  <RemoteGroupDeiviceButtons
    data={{ id: '7', name: 'Gallery', devices: displays.slice(0, 2) }}
    onPress={() => {}}
    onDevicePress={() => {}}
    selectedDeviceIds={[1]}
  />
);

export function LockedContent() {
  // `void` makes the effect return undefined. Without it the arrow would return what `dispatch`
  // gives back, and React expects an effect to return either nothing or a cleanup function.
  useEffect(() => void store.dispatch(setContentLockOverlayVisible(true)), []);
  return (
    <View style={styles.area}>
      <Text style={styles.text}>What a locked display plays</Text>
      <RemoteLockTouchable isOverlay content deviceData={displays[0]} />
    </View>
  );
}

export const GuideBanners = () => (
  <>
    <Banner
      data={{
        icon: 'display',
        text: { en: 'New here? See what your TV can do.' },
        buttonText: { en: 'Show me' },
      }}
      onPress={() => {}}
      containerStyles={styles.banner}
    />
    <Banner data={{ thumbnailURL: 'pictures/guide-banners/5.jpg' }} loading onPress={() => {}} />
  </>
);

/** Appears after three seconds. */
export const MinimizeHint = () => (
  <View style={styles.area}>
    <RemoteMinimizeHint headerHeight={40} isVisbile />
  </View>
);

/** No screen leads to it. */
export const SampleScreen = () => (
  <View style={styles.screen}>
    <Displays />
  </View>
);

/**
 * `overflow: 'hidden'` clips whatever is laid over an area to its rounded corners and its height
 * of 240.
 */
const styles = StyleSheet.create({
  screen: { height: 460 },
  area: { height: 240, borderRadius: 10, overflow: 'hidden', backgroundColor: '#1D658D' },
  text: { padding: 20, color: '#fff' },
  banner: { marginTop: 0 },
});
