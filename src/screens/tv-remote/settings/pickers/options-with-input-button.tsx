/*
 * Offers given durations and a field for any whole number of seconds. A press on a row saves at
 * once, while typed digits stay in a local draft until Save is pressed; both ways go through
 * select, which closes the frame and passes a number to the caller. The header shows the saved
 * duration, not the draft.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { TextInput } from '@/components/basics/text/text-input';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { toLatinDigits } from '@/models/typed-numbers';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { formatPlaybackDuration } from '../format-playback-duration';
import type { TvOption } from '../options';
import { OptionRow, OptionsFrame, type OptionsFrameProps } from './options-frame';

interface OptionsWithInputButtonProps extends OptionsFrameProps {
  options: TvOption<number>[];
  /** In seconds. */
  selected: number | undefined;
  onSelect: (seconds: number) => void;
}

/** Picks one of the given durations, or any number of seconds. */
export function OptionsWithInputButton({
  options,
  selected,
  onSelect,
  ...frame
}: OptionsWithInputButtonProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  // Both sides are numbers here, so strict equality is enough. A missing or NaN duration matches
  // no option.
  const current = options.find(({ key }) => key === selected);
  // Empty until the TV has reported a duration.
  const currentText = selected === undefined || Number.isNaN(selected) ? '' : String(selected);
  // The draft is a string, so that the field can be empty and shows just what was typed. The saved
  // duration only sets its first value.
  const [text, setText] = useState(currentText);
  // With 30 saved, Save stays disabled while the field reads 30 and is enabled once it reads 45.
  const isNew = text !== currentText;
  const { notSelected, custom } = translate('placeholders');
  const select = (seconds: number) => {
    setIsOpen(false);
    onSelect(seconds);
  };
  const type = (typed: string) => {
    const latin = toLatinDigits(typed);
    // Refuses the whole change if a character isn't a digit: typing a point after 12 leaves 12 in
    // the draft. Digits are converted first, because \d matches only 0 to 9 and would reject other
    // numerals. The star lets the empty text pass, so the field can be cleared.
    if (/^\d*$/.test(latin)) setText(latin);
  };
  // The header tries the option's name, then the formatted duration, then the placeholder. A saved
  // 0 still shows as a duration, because the test is on the text '0', which is truthy, unlike the
  // number.
  return (
    <OptionsFrame
      {...frame}
      value={current?.name ?? (currentText ? formatPlaybackDuration(Number(selected)) : notSelected)}
      isOpen={isOpen}
      setIsOpen={setIsOpen}
    >
      {options.map((option) => (
        <OptionRow
          key={option.key}
          name={option.name}
          isChosen={option === current}
          onPress={() => select(option.key)}
        />
      ))}
      <View style={styles.row}>
        <TextInput
          value={text}
          onChangeText={type}
          inputMode="numeric"
          placeholder={custom}
          placeholderTextColor={colors.inputPlaceholder}
          aria-label={`${frame.title}, ${translate('time').seconds}`}
          style={styles.input}
        />
        <RemoteLockTouchable
          setting
          disabled={!isNew}
          onPress={() => select(Number(text))}
          style={styles.save}
        >
          <Text style={[styles.saveText, { color: isNew ? accentColor : colors.easyGrey }]}>
            {translate('buttons').save}
          </Text>
        </RemoteLockTouchable>
      </View>
    </OptionsFrame>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: hs(12) },
    input: {
      width: hs(120),
      height: vs(42),
      paddingVertical: 0,
      paddingHorizontal: hs(10),
      borderBottomWidth: 1,
      borderColor: colors.inputBorder,
      fontFamily: FONTS.medium,
      fontSize: vs(16),
      textAlign: 'right',
      color: colors.inputText,
    },
    save: { paddingVertical: vs(10) },
    saveText: { fontFamily: FONTS.bold, fontSize: vs(16) },
  });
