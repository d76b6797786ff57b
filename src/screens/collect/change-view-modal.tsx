import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ModalRadioButton } from '@/components/controls/radio-button/modal-radio-button';
import { ModalSelectMenu } from '@/components/sheets/bottom-modals/modal-select-menu';
import type { ENTITY_LISTS } from '@/messaging/analytics/names';
import { logChangeFilter } from '@/messaging/analytics/search-events';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

import type { View } from './views';

interface ChangeViewModalProps {
  /** The list, for analytics. */
  type: (typeof ENTITY_LISTS)[keyof typeof ENTITY_LISTS];
  views: View[];
  selected: View;
  onApply: (view: View) => void;
}

/** Chooses what a list of the market shows. */
export function ChangeViewModal({ type, views, selected, onApply }: ChangeViewModalProps) {
  const { accentColor } = useAppearance();
  const [isOpen, setIsOpen] = useState(false);
  const [pending, setPending] = useState(selected);

  const apply = () => {
    if (pending.label === selected.label) logChangeFilter(type);
    else logChangeFilter(type, selected.label, pending.label);
    setIsOpen(false);
    onApply(pending);
  };

  return (
    <>
      <PressableOpacity hitSlop={10} onPress={() => setIsOpen(true)}>
        <Text style={[styles.text, { color: accentColor }]}>
          {translate('discoverArtworks').changeView} &gt;
        </Text>
      </PressableOpacity>
      <ModalSelectMenu isOpen={isOpen} onClose={() => setIsOpen(false)} onSubmit={apply}>
        {views.map((view) => (
          <ModalRadioButton
            key={view.key}
            text={view.label}
            selected={view.key === pending.key}
            onPress={() => setPending(view)}
          />
        ))}
      </ModalSelectMenu>
    </>
  );
}

const styles = StyleSheet.create({ text: { fontFamily: FONTS.bold, fontSize: 14 } });
