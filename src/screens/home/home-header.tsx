/*
 * Renders Home's top bar: the logo at one end, the buttons at the other, and the sheets that two
 * of them open. The colour picker and the discover settings are opened by local state, the QR
 * reader by a dispatch to the store, and the settings by navigation. The logo is announced as an
 * image, and its press handler counts taps until the picker opens.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ModalColorPicker } from '@/components/sheets/modal-color-picker/modal-color-picker';
import { MODAL_KEYS } from '@/models/modal-keys';
import { canChooseHomeLayout } from '@/models/staff';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { openModal } from '@/store/modals';
import { translate } from '@/strings/translate';
import { useAppearance, useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, MAIN_HEADER_HEIGHT } from '@/theme/metrics';

import { DiscoverSettings } from './discover-settings';

const TAPS = 5;
/**
 * In milliseconds, counted from the first tap of a series and not from one tap to the next.
 */
const TAPS_WITHIN = 2000;

/** Five quick taps open something hidden. */
function useHiddenTaps(onTaps: () => void) {
  // A ref, since counting taps needs no render. With a start of -Infinity, the next tap is later
  // than any limit and opens a new series.
  const series = useRef({ start: -Infinity, taps: 0 });
  return () => {
    const now = performance.now();
    // Taps at 0, 500, 1000, 1500 and 1900 ms make five and fire. If the fifth comes at 2100 ms
    // instead, it is the first of a new series, and the four before it are lost.
    if (now - series.current.start > TAPS_WITHIN) series.current = { start: now, taps: 0 };
    series.current.taps += 1;
    if (series.current.taps < TAPS) return;
    // Reset before the callback, so that a sixth tap counts as the first of the next series.
    series.current = { start: -Infinity, taps: 0 };
    onTaps();
  };
}

interface HeaderButtonProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

function HeaderButton({ icon, label, onPress }: HeaderButtonProps) {
  const { accentColor } = useAppearance();
  return (
    <PressableOpacity aria-label={label} hitSlop={10} onPress={onPress}>
      <Icon name={icon} size={28} color={accentColor} />
    </PressableOpacity>
  );
}

export function HomeHeader() {
  const [styles, , colors] = useStyles(createStyles);
  const dispatch = useAppDispatch();
  // Guards both the filter button and its sheet, so for other users `DiscoverSettings` isn't even
  // mounted.
  const canChooseLayout = useAppSelector(({ userData }) => canChooseHomeLayout(userData));
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [areSettingsOpen, setAreSettingsOpen] = useState(false);
  const tapLogo = useHiddenTaps(() => setIsPickerOpen(true));

  return (
    <>
      <View style={styles.bar}>
        <PressableOpacity
          role="img"
          aria-label="Orvo"
          activeOpacity={0.3}
          onPress={tapLogo}
          style={styles.logo}
        >
          <Icon name="orvo-full-logo" size={18} color={colors.logo} />
        </PressableOpacity>
        {canChooseLayout && (
          <HeaderButton icon="filter" label="Discover Setting" onPress={() => setAreSettingsOpen(true)} />
        )}
        <HeaderButton
          icon="qr-scan"
          label={translate('buttons').scanQROnTV}
          onPress={() => dispatch(openModal(MODAL_KEYS.QR_READER))}
        />
        <HeaderButton
          icon="menu"
          label={translate('buttons').settings}
          onPress={() => NavigationService.navigate('Settings')}
        />
      </View>
      {canChooseLayout && (
        <DiscoverSettings isOpen={areSettingsOpen} onClose={() => setAreSettingsOpen(false)} />
      )}
      <ModalColorPicker isOpen={isPickerOpen} toggleModal={() => setIsPickerOpen(false)} />
    </>
  );
}

/**
 * The automatic margin of `logo` takes up the free width of the row and pushes the buttons to the
 * far end.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(30),
      height: MAIN_HEADER_HEIGHT,
      paddingHorizontal: hs(20),
      backgroundColor: colors.background,
    },
    logo: { marginRight: 'auto' },
  });
