/*
 * Draws the collapsible shell and the option rows that the pickers share. The frame keeps no open
 * state itself: its caller passes isOpen and setIsOpen, so a picker can close the list once a
 * value is chosen. Pressing the header flips that state, and the rows passed as children are
 * mounted only while it is true. A row just reports its press through onPress; marking the choice
 * and saving it are left to the picker.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { Veil } from '@/components/displays/setting-rows/veil';
import { easeLayout } from '@/platform/eased-layout';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

export interface OptionsFrameProps {
  title: string;
  /** A save is running. */
  loading?: boolean;
  /**
   * Blocks the header as loading does, but also shows the veil, which loading alone doesn't.
   */
  disabled?: boolean;
  containerPaddingLeft?: number;
}

/**
 * What a picker adds to the props it passes through from its own caller: the current value, the
 * open state and the rows.
 */
interface Props extends OptionsFrameProps {
  /** The current value, in words or as a picture. */
  value: ReactNode;
  isOpen: boolean;
  /**
   * Gets the new state itself, not an updater function.
   */
  setIsOpen: (isOpen: boolean) => void;
  children: ReactNode;
}

/** A setting that expands to show its options. */
export function OptionsFrame({
  title,
  loading = false,
  disabled = false,
  containerPaddingLeft = hs(20),
  value,
  isOpen,
  setIsOpen,
  children,
}: Props) {
  const [styles, , colors] = useStyles(createStyles);
  const toggle = () => {
    // Comes before the state change, so that it is in place when the render that adds or removes
    // the list follows.
    easeLayout();
    setIsOpen(!isOpen);
  };
  // Loading stops presses on the header but doesn't close a list that is already open, so a picker
  // has to call setIsOpen(false) itself when a value is selected. A string value is read out with
  // the title; a picture can't be, so then the title stands alone.
  return (
    <View style={[styles.frame, { paddingLeft: containerPaddingLeft }]}>
      <PressableOpacity
        aria-label={typeof value === 'string' ? `${title}: ${value}` : title}
        aria-expanded={isOpen}
        disabled={loading || disabled}
        onPress={toggle}
        style={styles.header}
      >
        <Text style={styles.title}>{title}</Text>
        {typeof value === 'string' ? (
          <Text numberOfLines={2} style={styles.value}>
            {value}
          </Text>
        ) : (
          value
        )}
        <View style={styles.circle}>
          <Icon name={isOpen ? 'x' : 'chevron-right'} size={vs(18)} color={colors.text} />
        </View>
      </PressableOpacity>
      {isOpen && (
        <View role="radiogroup" aria-label={title} style={styles.list}>
          {children}
        </View>
      )}
      <Veil isShown={disabled} />
    </View>
  );
}

interface OptionRowProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
  /** Doesn't ask for the lock code: the row only reveals another control. */
  isFree?: boolean;
}

/**
 * The touchable counts as a setting unless isFree is set. A chosen row is disabled, so pressing it
 * again can't save the same value a second time.
 */
export function OptionRow({ name, isChosen, onPress, isFree = false }: OptionRowProps) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <RemoteLockTouchable
      setting={!isFree}
      role="radio"
      aria-checked={isChosen}
      aria-label={name}
      disabled={isChosen}
      withDebounce
      onPress={onPress}
      style={styles.option}
    >
      <Text style={[styles.optionText, isChosen && styles.chosen]}>{name}</Text>
      <View style={styles.check}>{isChosen && <Icon name="check" size={vs(20)} color={accentColor} />}</View>
    </RemoteLockTouchable>
  );
}

/**
 * Used by both the frame and its rows. The check column is as wide as its icon, vs(20), and is
 * drawn even when empty, so the right-aligned names of chosen and other rows end at the same
 * place.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    frame: { borderTopWidth: 1, borderColor: colors.separator },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(10),
      minHeight: vs(66),
      paddingVertical: vs(12),
      paddingRight: hs(20),
    },
    title: { flex: 1, fontFamily: FONTS.medium, fontSize: vs(18), color: colors.text },
    value: {
      flexShrink: 1,
      maxWidth: '50%',
      fontFamily: FONTS.book,
      fontSize: vs(15),
      textAlign: 'right',
      color: colors.text,
    },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(30),
      height: vs(30),
      borderRadius: vs(15),
      backgroundColor: colors.componentBackground,
    },
    list: { paddingRight: hs(20), paddingBottom: vs(14) },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: hs(12),
      minHeight: vs(42),
    },
    optionText: {
      flexShrink: 1,
      fontFamily: FONTS.book,
      fontSize: vs(16),
      textAlign: 'right',
      color: colors.text,
    },
    chosen: { fontFamily: FONTS.bold, color: colors.accentColor },
    check: { width: vs(20) },
  });
