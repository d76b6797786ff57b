/*
 * Offers given sizes and a slider for a custom one. The option rows bring their own lock
 * touchable, but the slider has none, so its value takes a longer way: it is put in a ref, press
 * goes through the display lock, and the lock's run callback selects what the ref holds. While the
 * slider moves, a separate state feeds only the header text, and select clears it.
 */
import { useRef, useState } from 'react';

import { useDisplayLock } from '@/components/displays/remote-lock/use-display-lock';
import { PercentSlider } from '@/components/displays/setting-rows/percent-slider';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import type { TvOption } from '../options';
import { OptionRow, OptionsFrame, type OptionsFrameProps } from './options-frame';

const HIGHEST = 95;
const STEP = 5;

interface OptionsWithSliderButtonProps extends OptionsFrameProps {
  options: TvOption<string>[];
  selected: string | number | undefined;
  onSelect: (value: string | number) => void;
}

/** Picks one of the given sizes, or any other. */
export function OptionsWithSliderButton({
  options,
  selected,
  onSelect,
  ...frame
}: OptionsWithSliderButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Compared as numbers, because the keys are strings and the saved size may be either: '50'
  // matches 50. An undefined size becomes NaN, which equals nothing.
  const current = options.find(({ key }) => Number(key) === Number(selected));
  const [isCustom, setIsCustom] = useState(!current);
  // A ref and not state, because it is written right before press is called, when a state update
  // wouldn't have reached the run callback yet.
  const slid = useRef(0);
  /** Value while the slider is dragged. */
  const [moved, setMoved] = useState<number>();
  const select = (value: string | number) => {
    setMoved(undefined);
    setIsOpen(false);
    onSelect(value);
  };
  const display = useAppSelector(({ remote }) => remote.current);
  const { press, lockModal } = useDisplayLock({
    display,
    changes: { setting: true },
    run: () => select(slid.current),
  });
  // The slider needs a number, so a missing or unreadable size starts it at 0.
  const size = Number(selected) || 0;
  return (
    <>
      <OptionsFrame
        {...frame}
        value={current?.name ?? String(moved ?? (Number.isNaN(Number(selected)) ? '' : selected))}
        isOpen={isOpen}
        setIsOpen={setIsOpen}
      >
        {options.map((option) => (
          <OptionRow
            key={option.key}
            name={option.name}
            isChosen={!isCustom && option === current}
            onPress={() => {
              // Needed here because select leaves the custom flag alone; without it the pressed
              // row wouldn't be marked.
              setIsCustom(false);
              select(option.key);
            }}
          />
        ))}
        <OptionRow
          isFree
          name={translate('buttons').customSize}
          isChosen={isCustom}
          onPress={() => setIsCustom(true)}
        />
        {isCustom && (
          <PercentSlider
            label={frame.title}
            value={size}
            maxValue={HIGHEST}
            step={STEP}
            onMove={setMoved}
            onChange={(value) => {
              // Letting go at the saved size selects nothing and doesn't involve the lock.
              if (value === size) return;
              slid.current = value;
              press();
            }}
          />
        )}
      </OptionsFrame>
      {lockModal}
    </>
  );
}
