import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FieldsScroll } from '@/components/forms/form/fields-scroll';
import type { PlayerDeviceSettings } from '@/models/display';
import { MAX_CARD_WIDTH, SAVE_BUTTON_HEIGHT } from '@/theme/metrics';

import { SaveButton } from './save-button';
import { SettingsFrame, type SettingsFrameProps } from './settings-frame';
import { useSettingsPart, type SettingsPart } from './use-player-settings';

interface SettingsPageProps<Value> extends Omit<SettingsFrameProps, 'children' | 'footer'> {
  part: SettingsPart<Value>;
  /** Also asks for the lock code if only content is locked. */
  isGuarded?: boolean;
  /** Renders the rows from the edited settings. */
  children: (edited: PlayerDeviceSettings) => ReactNode;
}

/** A settings screen of older players: rows that edit one part of the settings, and a save bar. */
export function SettingsPage<Value>({ part, isGuarded, children, ...frame }: SettingsPageProps<Value>) {
  const { isChanged, isSaving, save } = useSettingsPart(part);
  return (
    <SettingsFrame
      {...frame}
      footer={
        <SaveButton content={isGuarded} show={isChanged} loading={isSaving} onSave={() => void save()} />
      }
    >
      {(edited) => <FieldsScroll contentContainerStyle={styles.content}>{children(edited)}</FieldsScroll>}
    </SettingsFrame>
  );
}

const styles = StyleSheet.create({
  content: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 2 * MAX_CARD_WIDTH,
    paddingBottom: SAVE_BUTTON_HEIGHT + 30,
  },
});
