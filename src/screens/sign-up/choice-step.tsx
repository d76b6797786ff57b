/*
 * Draws a question with a list of buttons and moves the sign-up forward when one is pressed. What
 * the earlier steps gathered arrives as route params; a choice adds its answer to them and hands
 * the sum to the next route. No answer is stored here, so the params are the one carrier of the
 * sign-up's state between these steps.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonWithOptionalInput } from '@/components/forms/button-with-optional-input';
import { StepTitles } from '@/components/forms/step-titles';
import { AuthHeader } from '@/components/headers/header/auth-header';
import { useSignUpStep } from '@/hooks/use-sign-up-step';
import {
  ANALYTICS_EVENTS_PROPERTIES,
  SIGN_UP_ACTIONS,
  type SIGN_UP_SCREENS,
} from '@/messaging/analytics/names';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import type { SignUpParams } from '@/routes/route-params';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

export interface StepChoice {
  /**
   * Also the button's React key, so the choices of one step need different titles.
   */
  title: string;
  subtitle?: string;
  /** What analytics calls it. */
  origin: string;
  icon: IconName;
  /** Highlighted. */
  isFirstChoice?: boolean;
  /**
   * Opened on press, with either the merged params or pageParams.
   */
  route: RouteName;
  /** Added to the params gathered so far. */
  answer?: Partial<SignUpParams>;
  /** For pages that aren't part of the sign-up: replaces the gathered params. */
  pageParams?: object;
}

interface ChoiceStepProps {
  screenName: (typeof SIGN_UP_SCREENS)[keyof typeof SIGN_UP_SCREENS];
  title: string;
  subtitle: string;
  choices: StepChoice[];
}

/** A sign-up step with one question; the answer opens the next step. */
export function ChoiceStep({ screenName, title, subtitle, choices }: ChoiceStepProps) {
  const [styles] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  // May be undefined, hence the optional access to provider below; spreading undefined in choose
  // adds nothing.
  const gathered = useParams('SignUpSurveyRoleType');
  const log = useSignUpStep({ screenName, provider: gathered?.provider });

  // Logs the choice, then navigates. With { provider: 'a', country: 'x' } gathered and { country:
  // 'y' } as the answer, the next step gets { provider: 'a', country: 'y' }, since the later
  // spread wins. If pageParams is given, neither of the two is passed on.
  const choose = (choice: StepChoice) => {
    log(SIGN_UP_ACTIONS.NEXT, { [ANALYTICS_EVENTS_PROPERTIES.ORIGIN]: choice.origin });
    NavigationService.navigate(choice.route, choice.pageParams ?? { ...gathered, ...choice.answer });
  };

  return (
    <View style={styles.screen}>
      <AuthHeader title={translate('screens').signup.title} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + vs(20) }]}
      >
        <StepTitles title={title} subtitle={subtitle} gap={vs(20)} />
        <View style={styles.choices}>
          {choices.map((choice) => (
            <ButtonWithOptionalInput
              key={choice.title}
              title={choice.title}
              subtitle={choice.subtitle}
              icon={choice.icon}
              isHighlighted={choice.isFirstChoice}
              withRightArrow={choice.isFirstChoice}
              onPress={() => choose(choice)}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * With flexGrow and space-between, a short step has its titles at the top and its buttons at the
 * lower end; a longer one grows past the screen and scrolls.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: {
      flexGrow: 1,
      justifyContent: 'space-between',
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      paddingHorizontal: hs(20),
    },
    choices: { gap: vs(15) },
  });
