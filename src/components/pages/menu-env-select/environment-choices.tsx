import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { switchEnvironment } from '@/actions/account/switch-environment';
import { FONTS } from '@/assets/fonts/families';
import { TextInput } from '@/components/basics/text/text-input';
import {
  DEV_API,
  type EnvironmentChoice,
  getDynamicEnvs,
  PRE_API,
  PROD_API,
} from '@/environment/environment';
import { isProduction, toTypedEnv } from '@/environment/typed-env';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { useAppearance, useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { DeveloperMenuButton } from './menu-button';

const FIXED = [
  ['dev-k8s', DEV_API],
  ['pre-k8s', PRE_API],
  ['prod', PROD_API],
] as const;

const FIRST_ADDRESS = PRE_API.replace(/Server$/, '');

interface EnvironmentChoicesProps {
  isListShown: boolean;
  onToggleList: (isShown: boolean) => void;
  onClose: () => void;
}

export function EnvironmentChoices({ isListShown, onToggleList, onClose }: EnvironmentChoicesProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { changeAccentColor } = useAppearance();
  const [isAddressShown, setIsAddressShown] = useState(false);
  const [address, setAddress] = useState(FIRST_ADDRESS);
  const listed = getDynamicEnvs();
  const typed = toTypedEnv(address);

  const choose = (choice: EnvironmentChoice) => {
    onClose();
    switchEnvironment(choice, accentColor, changeAccentColor).catch(() =>
      showShortToast(translate('alerts').someErrorHappened),
    );
  };

  const applyAddress = () => {
    if (!typed) return;
    if (isProduction(typed)) {
      setIsAddressShown(false);
      onClose();
      return;
    }
    systemAlert(address, '', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Apply', style: 'destructive', onPress: () => choose(typed) },
    ]);
  };

  return (
    <>
      <View style={styles.fixed}>
        {FIXED.map(([name, api]) => (
          <DeveloperMenuButton key={name} title={name} onPress={() => choose(api)} style={styles.third} />
        ))}
      </View>
      {isListShown &&
        listed.map((env) => {
          const name = `(${env.env}) ${env.branch}`;
          return <DeveloperMenuButton key={name} title={name} onPress={() => choose(env)} />;
        })}
      {listed.length > 0 && (
        <DeveloperMenuButton
          title={isListShown ? 'Close envs list' : 'Open envs list'}
          onPress={() => onToggleList(!isListShown)}
        />
      )}
      {isAddressShown && (
        <TextInput
          aria-label="Custom env url"
          value={address}
          placeholder={FIRST_ADDRESS}
          placeholderTextColor={colors.inputPlaceholder}
          selectionColor={accentColor}
          onChangeText={setAddress}
          onSubmitEditing={applyAddress}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          inputMode="url"
          style={styles.address}
        />
      )}
      {isAddressShown ? (
        <DeveloperMenuButton title="Apply env url" isActive={Boolean(typed)} onPress={applyAddress} />
      ) : (
        <DeveloperMenuButton title="Enter Custom env url" onPress={() => setIsAddressShown(true)} />
      )}
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    fixed: { flexDirection: 'row', gap: 10 },
    third: { flex: 1 },
    address: {
      height: 44,
      paddingHorizontal: 12,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: colors.inputActiveBorder,
      fontFamily: FONTS.medium,
      fontSize: 16,
      color: colors.inputText,
    },
  });
