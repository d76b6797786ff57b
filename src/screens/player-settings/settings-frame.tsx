import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/basics/loader/loader';
import { Header } from '@/components/displays/remote-header/header';
import { SettingsScreenSubheader } from '@/components/displays/setting-rows/settings-screen-subheader';
import { useFormEdge } from '@/components/forms/form/use-form-edge';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import type { PlayerDeviceSettings } from '@/models/display';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { usePlayerSettings, usePlayerSettingsLoad } from './use-player-settings';

export interface SettingsFrameProps {
  title: string;
  /** Adds a switch for the whole page to the header. */
  onSwitcherPress?: () => void;
  switcherValue?: boolean;
  /** Renders the content from the edited settings. */
  children: (edited: PlayerDeviceSettings) => ReactNode;
  /** Below the content, at the lower edge. */
  footer?: ReactNode;
}

/** Frame of every settings screen of older players. Renders the content once the settings have loaded. */
export function SettingsFrame({
  title,
  onSwitcherPress,
  switcherValue,
  children,
  footer,
}: SettingsFrameProps) {
  const [styles] = useStyles(createStyles);
  const { keyboard } = useFormEdge();
  const { edited } = usePlayerSettings();
  const { isThere, hasFailed, retry } = usePlayerSettingsLoad();

  const renderContent = () => {
    if (hasFailed && !isThere) return <ScreenLoadFailure isPartOfScreen onRetry={retry} />;
    return isThere && edited ? children(edited) : <Loader />;
  };
  return (
    <View style={[styles.page, { paddingBottom: keyboard }]}>
      <Header />
      <SettingsScreenSubheader
        title={title}
        switcher={isThere && onSwitcherPress !== undefined}
        switcherValue={switcherValue}
        onSwitcherPress={onSwitcherPress}
      />
      {renderContent()}
      {footer}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: { flex: 1, overflow: 'hidden', backgroundColor: colors.background },
  });
