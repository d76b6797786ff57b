/*
 * Offers a list of given colours and a custom row that reveals a colour picker. A press on a given
 * colour and a change in the colour picker both end in select, which works out whether the value
 * is custom, closes the frame and hands the value to the caller. The saved colour comes in through
 * selected; only the open state and the custom flag live here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyColorPicker } from '@/components/displays/setting-rows/my-color-picker';
import { translate } from '@/strings/translate';

import type { TvOption } from '../options';
import { OptionRow, OptionsFrame, type OptionsFrameProps } from './options-frame';

interface OptionsWithColorPickerButtonProps extends OptionsFrameProps {
  options: TvOption<string>[];
  selected: string | undefined;
  onSelect: (value: string) => void;
}

/** Picks one of the given colours, or any other. */
export function OptionsWithColorPickerButton({
  options,
  selected = '',
  onSelect,
  ...frame
}: OptionsWithColorPickerButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  // An exact string match: '#ffffff' doesn't find an option with the key '#FFFFFF'.
  const current = options.find(({ key }) => key === selected);
  // Kept apart from current, so that the custom row can be open while a given colour is still the
  // saved one.
  const [isCustom, setIsCustom] = useState(!current);
  const hasColor = selected.includes('#');
  const select = (value: string) => {
    // Looked up again because the colour picker may land on a listed colour: that one then marks
    // its own row, not the custom one.
    setIsCustom(!options.some(({ key }) => key === value));
    setIsOpen(false);
    onSelect(value);
  };
  return (
    <OptionsFrame
      {...frame}
      value={
        !current && hasColor ? (
          <View style={[styles.swatch, { backgroundColor: selected }]} />
        ) : (
          (current?.name ?? '')
        )
      }
      isOpen={isOpen}
      setIsOpen={setIsOpen}
    >
      {options.map((option) => (
        <OptionRow
          key={option.key}
          name={option.name}
          isChosen={!isCustom && option === current}
          onPress={() => select(option.key)}
        />
      ))}
      <OptionRow
        isFree
        name={translate('buttons').customColor}
        isChosen={isCustom}
        onPress={() => setIsCustom(true)}
      />
      {isCustom && (
        <MyColorPicker
          label={frame.title}
          value={hasColor ? selected : '#FFFFFF'}
          onChange={(hex) => `#${hex}` !== selected && select(`#${hex}`)}
        />
      )}
    </OptionsFrame>
  );
}

const styles = StyleSheet.create({
  swatch: { width: 24, height: 24, borderWidth: 1, borderRadius: 4, borderColor: '#808080' },
});
