/*
 * Shows switches, checkboxes, radio buttons and collapse buttons, both live and fixed. The
 * controls hold no value for the specimens: each interactive one gets its value from `useState`
 * here and asks for a change through a callback. Controls without a callback show a state that
 * does not change.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Checkbox, RoundCheckbox } from '@/components/controls/checkbox/checkbox';
import { ModalCheckbox } from '@/components/controls/checkbox/modal-checkbox';
import { ModalRadioButton } from '@/components/controls/radio-button/modal-radio-button';
import { OnOffSwitcher } from '@/components/controls/switcher/on-off-switcher';
import { Switcher } from '@/components/controls/switcher/switcher';
import { RemoteCollapseExpandButton } from '@/components/displays/remote-collapse-expand-button';

/**
 * Both live switches read one flag, the second inverted, and both flip it. Pressing either moves
 * them in opposite directions, so the on and off animations can be compared side by side.
 */
export function Switchers() {
  const [isOn, setIsOn] = useState(true);
  const toggle = () => setIsOn(!isOn);
  return (
    <View style={styles.row}>
      <Switcher value={isOn} onChange={toggle} aria-label="Switch" />
      <Switcher value={!isOn} onChange={toggle} aria-label="Opposite" />
      <View>
        <Switcher value disabled aria-label="Disabled" />
      </View>
    </View>
  );
}

/**
 * Only the first row responds. The other two pass a bare `value`, which means true, and no
 * `onChange`, so they stay on.
 */
export function SettingsRows() {
  const [isOn, setIsOn] = useState(false);
  return (
    <>
      <OnOffSwitcher title="Panning effect" value={isOn} onChange={() => setIsOn(!isOn)} />
      <OnOffSwitcher title="Automatic downloads" value />
      <OnOffSwitcher title="Lock display with code" value disabled />
    </>
  );
}

/**
 * Three scales, two checked states and two shapes make 12 marks. The nested `flatMap` calls
 * flatten them into one list of siblings, so their keys must differ across the whole list:
 * "0.8true" and "0.8trueround" are the square and round marks of one pair.
 */
export function CheckMarks() {
  return (
    <View style={styles.row}>
      {[0.8, 1, 2].flatMap((scale) =>
        [true, false].flatMap((checked) => [
          <Checkbox key={`${scale}${checked}`} checked={checked} scale={scale} />,
          <RoundCheckbox key={`${scale}${checked}round`} checked={checked} scale={scale} />,
        ]),
      )}
    </View>
  );
}

/**
 * The radio buttons are told apart by their text, which is the key, the stored choice and the
 * label in one, so texts must be unique. "Large" is chosen at first, and the third option is
 * disabled by its index.
 */
export function Choices() {
  const [isTicked, setIsTicked] = useState(false);
  const [choice, setChoice] = useState('Large');
  return (
    <View>
      <ModalCheckbox
        selected={isTicked}
        onPress={() => setIsTicked(!isTicked)}
        text="Do not ask me to enter code for 5 min"
      />
      <View role="radiogroup">
        {['Small', 'Large', 'Not open to everyone'].map((text, index) => (
          <ModalRadioButton
            key={text}
            text={text}
            selected={choice === text}
            disabled={index === 2}
            onPress={() => setChoice(text)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The two buttons are always in opposite states. The first is given the setter itself, while the
 * second ignores any argument and flips the flag, because its `expand` is the inverse: passing the
 * setter there would store the wrong value.
 */
export function CollapseAndExpand() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View style={styles.row}>
      <RemoteCollapseExpandButton expand={isOpen} setExpand={setIsOpen} aria-label="Section" />
      <RemoteCollapseExpandButton
        expand={!isOpen}
        setExpand={() => setIsOpen(!isOpen)}
        black
        aria-label="Section"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
});
