/*
 * Stacks one wide button per provider, in the order of the list. The provider's key selects
 * everything about its button: the title, the logo and the function that a press calls with
 * `origin`.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { loginWithApple, loginWithFacebook, loginWithGoogle } from '@/actions/account/social-sign-in';
import type { SocialProvider } from '@/models/registration';
import { translate } from '@/strings/translate';

import { WideButton } from './wide-button';

/**
 * The `Record` type makes a provider without a logo a compile error.
 */
const MARKS: Record<SocialProvider, ImageSourcePropType> = {
  apple: require('@/assets/apple-icon.png'),
  google: require('@/assets/google-icon.png'),
  facebook: require('@/assets/facebook-login-icon.png'),
};

const SIGN_IN = { apple: loginWithApple, google: loginWithGoogle, facebook: loginWithFacebook };

interface SocialButtonsProps {
  /** In display order. */
  providers: SocialProvider[];
  /** Name of the screen, for analytics. */
  origin: string;
}

/**
 * A provider may occur only once in the list, as it is also the React key. The result of the
 * sign-in is discarded with `void`, so nothing here waits for it.
 */
export function SocialButtons({ providers, origin }: SocialButtonsProps) {
  return (
    <View style={styles.buttons}>
      {providers.map((provider) => (
        <WideButton
          key={provider}
          title={translate('screens.signup')[provider]}
          mark={<Image source={MARKS[provider]} aria-hidden style={styles.mark} />}
          onPress={() => void SIGN_IN[provider](origin)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10 },
  mark: { width: 22, height: 22 },
});
