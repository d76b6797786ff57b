import { StyleSheet, View } from 'react-native';

import { openGroupRemote } from '@/actions/displays/open-display-remote';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { useAppSelector } from '@/store/hooks';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { RemoteDeviceButton } from './remote-device-button';
import { RowFace } from './row-face';

interface RemoteGroupDeviceButtonsProps {
  data: DisplayGroup;
  /** Defaults to opening the group's remote. */
  onPress?: () => void;
  onDevicePress?: (display: DisplayDevice) => void;
  selectedDeviceIds?: DisplayDevice['id'][];
  /** Opened from the TV remote, whose own display can't be selected. */
  isFromAATV?: boolean;
  withLock?: boolean;
  readsLockAhead?: boolean;
}

/** A group of displays in a list, with its members. */
export function RemoteGroupDeiviceButtons({
  data,
  onPress = () => openGroupRemote(data),
  onDevicePress,
  selectedDeviceIds = [],
  isFromAATV = false,
  withLock = false,
  readsLockAhead,
}: RemoteGroupDeviceButtonsProps) {
  const [styles] = useStyles(createStyles);
  const currentId = useAppSelector(({ remote }) => remote.current.id);
  const name = data.name ?? '';

  return (
    // No role: screen readers use the group's row, which does the same.
    <PressableOpacity role="none" onPress={onPress} style={styles.card}>
      <PressableOpacity aria-label={name} onPress={onPress}>
        <RowFace icon="grid" title={name} />
      </PressableOpacity>
      {/* Keeps presses on disabled members from reaching the group's card. */}
      <View onStartShouldSetResponder={() => true} style={styles.members}>
        {data.devices?.map((display) => (
          <RemoteDeviceButton
            key={display.id}
            data={display}
            onPress={onDevicePress}
            isSelected={selectedDeviceIds.includes(display.id)}
            isDisabled={isFromAATV && display.id === currentId}
            withLock={withLock}
            readsLockAhead={readsLockAhead}
          />
        ))}
      </View>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      marginVertical: 6,
      paddingHorizontal: 14,
      borderRadius: 10,
      backgroundColor: colors.deviceButtonBackground,
    },
    members: { marginLeft: 28 },
  });
