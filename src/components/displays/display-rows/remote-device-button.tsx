/*
 * Renders one display as a pressable list row. The press passes through the lock's touchable,
 * which gets the display and whether to apply the lock, and then hands the display to onPress.
 * RowFace draws the icon, title and end mark; the id and, on some platforms, a colored icon for
 * the connection go between them.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { openDisplayRemote } from '@/actions/displays/open-display-remote';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import type { DisplayDevice } from '@/models/display';
import { detectTVType, getDeviceIcon } from '@/models/display-platforms';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { RowFace } from './row-face';

export interface DisplayRowProps {
  /** Defaults to opening the display's remote. */
  onPress?: (display: DisplayDevice) => void;
  /**
   * Swaps the arrow at the end for a check mark. The row can still be pressed.
   */
  isSelected?: boolean;
  /**
   * Goes to the touchable as its disabled flag and also dims the row.
   */
  isDisabled?: boolean;
  /** A locked display asks for its code first. */
  withLock?: boolean;
  /**
   * Loads the lock's settings before the first press. One request per display: long lists turn it on only for visible
   * rows.
   */
  readsLockAhead?: boolean;
}

interface RemoteDeviceButtonProps extends DisplayRowProps {
  data: DisplayDevice;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A display in a list. */
export function RemoteDeviceButton({
  data,
  containerStyle,
  onPress = openDisplayRemote,
  isSelected = false,
  isDisabled = false,
  withLock = false,
  readsLockAhead,
}: RemoteDeviceButtonProps) {
  const [styles, , colors] = useStyles(createStyles);
  // A record without is_online counts as offline.
  const { id, name, platform, is_online: isOnline = false } = data;
  const { isNewTVPlatform } = detectTVType(platform);
  const { online, offline } = translate('screens.remote');
  // False on other platforms, which get neither the spoken state nor the colored icon. The label
  // drops empty parts: display 12 named Hall reads "Hall, #12", followed by the state if there is
  // one.
  const state = isNewTVPlatform && (isOnline ? online : offline);

  return (
    <RemoteLockTouchable
      content={withLock}
      deviceData={data}
      readsAhead={readsLockAhead}
      disabled={isDisabled}
      withDebounce
      aria-label={[name, `#${id}`, state].filter(Boolean).join(', ')}
      onPress={() => onPress(data)}
      style={[isDisabled && styles.disabled, containerStyle]}
    >
      <RowFace icon={getDeviceIcon(platform)} title={name} isSelected={isSelected}>
        {isNewTVPlatform && (
          <Icon name="info-Inverse" size={10} color={isOnline ? colors.green : colors.red} />
        )}
        <Text style={styles.id}>#{id}</Text>
      </RowFace>
    </RemoteLockTouchable>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    disabled: { opacity: 0.5 },
    id: { fontFamily: FONTS.book, fontSize: 14, color: colors.subtitle },
  });
