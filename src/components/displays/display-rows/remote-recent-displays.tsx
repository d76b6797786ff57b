/*
 * Lists recently used displays under a heading. The store's groups supply the records, and the ids
 * from the caller or the store say which ones to show, up to the limit. Without a match nothing is
 * rendered, not even the heading.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { DisplayDevice } from '@/models/display';
import { getRecentDisplays } from '@/models/display-groups';
import { useAppSelector } from '@/store/hooks';
import { RECENTLY_DEVICES_LIMIT } from '@/store/remote';
import { translate } from '@/strings/translate';

import { DisplaysTitle } from './displays-title';
import { RemoteDeviceButton } from './remote-device-button';

interface RemoteRecentDisplaysProps {
  /** Defaults to the order of the last uses. */
  recentIds?: DisplayDevice['id'][];
  containerStyles?: StyleProp<ViewStyle>;
  /**
   * When left out, it reaches the row as undefined, and the row's own default applies.
   */
  onDevicePress?: (display: DisplayDevice) => void;
  selectedDeviceIds?: DisplayDevice['id'][];
  limit?: number;
  /**
   * Compared strictly, so it disables a row only if it has the same type as the display's id.
   */
  disabledDeviceID?: DisplayDevice['id'] | string;
  withLock?: boolean;
}

/** The displays that the person used last. */
export function RemoteRecentDisplays({
  recentIds,
  containerStyles,
  onDevicePress,
  selectedDeviceIds = [],
  limit = RECENTLY_DEVICES_LIMIT,
  disabledDeviceID,
  withLock,
}: RemoteRecentDisplaysProps) {
  const groups = useAppSelector(({ remote }) => remote.devices);
  const newestIds = useAppSelector(({ remote }) => remote.recentDevices);
  // Only missing ids fall back to those in the store; an empty list is used as given.
  const displays = getRecentDisplays(groups, recentIds ?? newestIds, limit);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!displays.length) return null;
  const { recentDisplay, recentDisplays } = translate('titles');

  return (
    <View style={containerStyles}>
      <DisplaysTitle text={displays.length > 1 ? recentDisplays : recentDisplay} />
      {displays.map((display) => (
        <RemoteDeviceButton
          key={display.id}
          data={display}
          onPress={onDevicePress}
          isSelected={selectedDeviceIds.includes(display.id)}
          isDisabled={display.id === disabledDeviceID}
          withLock={withLock}
        />
      ))}
    </View>
  );
}
