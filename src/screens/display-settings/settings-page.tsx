import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loader } from '@/components/loader/loader';
import { Header } from '@/components/remote-header/header';
import { SAVE_BUTTON_HEIGHT, SaveButton } from '@/components/save-button/save-button';
import { ScreenLoadFailure } from '@/components/screen-load-failure/screen-load-failure';
import { SettingsScreenSubheader } from '@/components/setting-rows/settings-screen-subheader';
import type { PlayerDeviceSettings } from '@/models/display';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_CARD_WIDTH } from '@/theme/metrics';

import {
  usePlayerSettings,
  useSettingsLoad,
  useSettingsPart,
  type SettingsPart,
} from './use-player-settings';

interface SettingsPageProps<Value> {
  title: string;
  /** With a switch for all that the page sets. */
  onSwitcherPress?: () => void;
  switcherValue?: boolean;
  part: SettingsPart<Value>;
  /** The display asks for its code before it is saved, also where only its content is locked. */
  isGuarded?: boolean;
  /** The rows, of what is being edited. */
  children: (edited: PlayerDeviceSettings) => ReactNode;
}

/** A settings screen of older players: rows that change one part of the settings, and a bar that saves it. */
export function SettingsPage<Value>({
  title,
  onSwitcherPress,
  switcherValue,
  part,
  isGuarded,
  children,
}: SettingsPageProps<Value>) {
  const [styles] = useStyles(createStyles);
  const { edited } = usePlayerSettings();
  const { isThere, hasFailed, retry } = useSettingsLoad();
  const { isChanged, isSaving, save } = useSettingsPart(part);

  const renderContent = () => {
    if (hasFailed && !isThere) return <ScreenLoadFailure isPartOfScreen onRetry={retry} />;
    if (!isThere || !edited) return <Loader />;
    return (
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children(edited)}
      </ScrollView>
    );
  };
  return (
    <View style={styles.page}>
      <Header />
      <SettingsScreenSubheader
        title={title}
        switcher={isThere && onSwitcherPress !== undefined}
        switcherValue={switcherValue}
        onSwitcherPress={onSwitcherPress}
      />
      {renderContent()}
      <SaveButton content={isGuarded} show={isChanged} loading={isSaving} onSave={() => void save()} />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: { flex: 1, overflow: 'hidden', backgroundColor: colors.background },
    content: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: 2 * MAX_CARD_WIDTH,
      paddingBottom: SAVE_BUTTON_HEIGHT + 30,
    },
  });
