/*
 * Lets people choose the accent colour on a wheel or by typing a hex code. ColorPicker only
 * watches for openings and gives ColorWindow a new key at each one. ColorWindow holds the drafts
 * of both tabs, and nothing changes in the theme until apply or reset calls changeAccentColor.
 * ColorWheel and HexField report to these drafts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { copyText } from '@/platform/clipboard';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';
import { useAppearance, useStyles } from '@/theme/appearance';
import { DEFAULT_ACCENT_COLOR, type ThemeColors } from '@/theme/colors';

import { ColorWheel } from './color-wheel';
import { HexField } from './hex-field';

interface ColorPickerProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Starts from the current colour each time it opens. */
export function ColorPicker({ isOpen, onClose }: ColorPickerProps) {
  const [wasOpen, setWasOpen] = useState(isOpen);
  const [openings, setOpenings] = useState(0);
  // Setting state while rendering makes React render again at once, before the children. wasOpen
  // has to be updated here, or the condition would stay true and the renders would never end.
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    // Counts openings but not closings: opening moves the key from 0 to 1, closing leaves it at 1,
    // and the next opening makes it 2. The window thus keeps its content while it closes and
    // starts afresh when it reopens.
    if (isOpen) setOpenings(openings + 1);
  }
  return <ColorWindow key={openings} isOpen={isOpen} onClose={onClose} />;
}

type Tab = 'wheel' | 'hex';

function ColorWindow({ isOpen, onClose }: ColorPickerProps) {
  const [styles] = useStyles(createStyles);
  const { accentColor, changeAccentColor } = useAppearance();
  const texts = translate('appearance');
  // The tab that isn't chosen is unmounted, so both drafts live here and survive a switch between
  // the tabs.
  const [tab, setTab] = useState<Tab>('wheel');
  // Reads the accent colour only on mounting; the new key of each opening is what brings it up to
  // date.
  const [picked, setPicked] = useState(accentColor);
  const [hex, setHex] = useState('');
  // The wheel takes a new colour only when it is remounted.
  const [resets, setResets] = useState(0);

  const apply = () => {
    const isHex = tab === 'hex';
    // Three or six digits pass, in capitals only, which HexField provides. A wrong code returns
    // before onClose, so the window stays open for a correction. A draft on the tab that isn't
    // shown is ignored.
    if (isHex && !/^([0-9A-F]{3}|[0-9A-F]{6})$/.test(hex)) return showShortToast(texts.wrongHex);
    changeAccentColor(isHex ? `#${hex}` : picked.toUpperCase());
    onClose();
  };
  // Takes effect at once and leaves the window open, so cancelling afterwards doesn't bring the
  // earlier colour back. Changing picked alone wouldn't move the wheel, hence the new key through
  // resets.
  const reset = () => {
    changeAccentColor(DEFAULT_ACCENT_COLOR);
    setPicked(DEFAULT_ACCENT_COLOR);
    setResets(resets + 1);
  };
  // Copies the accent colour in use, not the draft. The window closes without waiting for the
  // clipboard, and the toast then tells how it went.
  const copy = () => {
    onClose();
    copyText(accentColor).then(
      () => showShortToast(`${translate('toastMessages').copied}: ${accentColor}`),
      () => showShortToast(translate('alerts').someErrorHappened),
    );
  };

  return (
    <CustomModal
      isOpen={isOpen}
      title={texts.changeAccentColor}
      applyText={texts.bookmark}
      onClose={onClose}
      onApply={apply}
      disabledScroll
    >
      <View>
        <View role="tablist" style={styles.tabs}>
          {(['wheel', 'hex'] as const).map((name) => (
            <PressableOpacity key={name} role="tab" aria-selected={name === tab} onPress={() => setTab(name)}>
              <Text style={[styles.tab, name === tab && styles.chosenTab]}>
                {name === 'wheel' ? texts.colorPicker : texts.hexInput}
              </Text>
            </PressableOpacity>
          ))}
        </View>
        {tab === 'wheel' ? (
          <ColorWheel key={resets} color={picked} onChange={setPicked} />
        ) : (
          <HexField hex={hex} onChange={setHex} />
        )}
        <View style={styles.footer}>
          <PressableOpacity onPress={reset}>
            <Text style={styles.reset}>{texts.resetToDefault}</Text>
          </PressableOpacity>
          <PressableOpacity
            aria-label={`${texts.current} ${accentColor}`}
            onPress={copy}
            style={styles.current}
          >
            <Text style={styles.currentLabel}>{texts.current}</Text>
            <View style={styles.square}>
              <Icon name="copy" size={24} color="#FFFFFFCC" />
            </View>
            <Text style={[styles.currentLabel, styles.bold]}>{accentColor}</Text>
          </PressableOpacity>
        </View>
      </View>
    </CustomModal>
  );
}

/**
 * Each tab has a transparent line below it, so choosing one only colours the line and doesn't
 * shift the layout. The reset button wears the colour that it restores.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    tabs: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 20 },
    tab: {
      fontFamily: FONTS.bold,
      fontSize: 20,
      borderBottomWidth: 1.5,
      borderBottomColor: 'transparent',
      color: colors.text,
    },
    chosenTab: { borderBottomColor: colors.text },
    footer: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 10 },
    reset: { marginTop: 30, fontFamily: FONTS.medium, fontSize: 18, color: DEFAULT_ACCENT_COLOR },
    current: { alignItems: 'center', gap: 4 },
    currentLabel: { fontFamily: FONTS.medium, fontSize: 12, color: colors.accentColor },
    bold: { fontFamily: FONTS.bold },
    square: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.accentColor,
    },
  });
