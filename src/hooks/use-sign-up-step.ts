import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { logActOnSignUp } from '@/messaging/analytics/account-events';
import { SIGN_UP_ACCOUNTS, SIGN_UP_ACTIONS, type SIGN_UP_SCREENS } from '@/messaging/analytics/names';
import type { EventProperties } from '@/platform/analytics';

type SignUpScreen = (typeof SIGN_UP_SCREENS)[keyof typeof SIGN_UP_SCREENS];
type SignUpAction = (typeof SIGN_UP_ACTIONS)[keyof typeof SIGN_UP_ACTIONS];

interface SignUpStep {
  screenName: SignUpScreen;
  /** The social account used to sign up; none for an e-mail address. */
  provider?: string | null;
  /** False once the step is done: leaving it then isn't logged as going back. */
  logsPrevious?: boolean;
}

const BACK_ACTIONS = ['GO_BACK', 'POP'];

const accountOf = (provider?: string | null) =>
  (SIGN_UP_ACCOUNTS as Partial<Record<string, string>>)[provider ?? ''] ?? SIGN_UP_ACCOUNTS.EMAIL;

/**
 * Logs how a person leaves this step of signing up. Going back and leaving the app are logged here; the step logs
 * its own buttons with the returned function.
 */
export function useSignUpStep({ screenName, provider, logsPrevious = true }: SignUpStep) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  const log = (action: SignUpAction, choice?: EventProperties) =>
    logActOnSignUp({ action, screenName, account: accountOf(provider) }, choice);

  const handleRemoval = useEffectEvent((action: string) => {
    if (logsPrevious && navigation.isFocused() && BACK_ACTIONS.includes(action))
      log(SIGN_UP_ACTIONS.PREVIOUS);
  });
  const handleAppState = useEffectEvent((state: string) => {
    if (state === 'background' && navigation.isFocused()) log(SIGN_UP_ACTIONS.CLOSE_APP);
  });

  useEffect(() => {
    const stopFollowing = navigation.addListener('beforeRemove', ({ data }) =>
      handleRemoval(data.action.type),
    );
    const subscription = AppState.addEventListener('change', handleAppState);
    return () => {
      stopFollowing();
      subscription.remove();
    };
  }, [navigation]);

  return log;
}
