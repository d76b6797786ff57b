/*
 * Shows one question, saves the reply and opens the next question as a new screen on top, until
 * none is left and the choice of themes follows. The first screen gets no question in its params
 * and fetches it; later ones receive theirs from the screen before. Depending on the question, a
 * tap on an answer sends it at once through `choose`, or it joins `selection` and waits for the
 * button and `submitSelection`. Both paths meet in `submit`, which lets one `send` run at a time.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getNextQuestion, saveUserResponse } from '@/api/onboarding';
import { Loader } from '@/components/basics/loader/loader';
import { SubmitButton } from '@/components/controls/submit-button';
import { ButtonWithOptionalInput } from '@/components/forms/button-with-optional-input';
import { StepTitles } from '@/components/forms/step-titles';
import { AuthHeader } from '@/components/headers/header/auth-header';
import { useOneRun } from '@/hooks/use-one-run';
import { useSignUpStep } from '@/hooks/use-sign-up-step';
import { ANALYTICS_USER_PROPERTIES, SIGN_UP_ACTIONS, SIGN_UP_SCREENS } from '@/messaging/analytics/names';
import type { OnboardingAnswer, OnboardingQuestion } from '@/models/onboarding';
import { changeUserProperties } from '@/platform/analytics';
import { replaceWith } from '@/routes/moves';
import { rememberPlace } from '@/routes/place';
import { useParams } from '@/routes/use-params';
import { LANGUAGE, translate } from '@/strings/translate';
import { capitalizeFirstLetter } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import {
  isAnswerComplete,
  isOwnAnswer,
  isSingleChoice,
  needsConfirmation,
  toggleAnswer,
  toReply,
} from './answers';
import { waitInSignUp } from './wait-in-sign-up';
import { preloadBusinessSignUpImages } from './preload-pictures';

/** With more answers than this, the list starts at the top of the screen. */
const FEW_ANSWERS = 4;

/**
 * The order matters only in that "other" never shows a tick: it keeps its chevron even when
 * selected. Other button types get no icon.
 */
function getIcon({ button_type: type }: OnboardingAnswer, isSelected: boolean): IconName | undefined {
  if (type === 'other') return 'chevron-right';
  if (type === 'checkbox') return isSelected ? 'check-2' : 'Radio-button-unchecked';
  return undefined;
}

/**
 * The replacement is given as a function so that its result is inserted literally; in a plain
 * string, sequences such as `$&` would have a special meaning. A key "role" puts "Role" in place
 * of `{{key}}`.
 */
function tellAnalytics({ question_key: key }: OnboardingQuestion, answer: string | string[]) {
  const property = ANALYTICS_USER_PROPERTIES.QUESTIONNAIRE_ANSWER.replace('{{key}}', () =>
    capitalizeFirstLetter(key),
  );
  changeUserProperties({ set: { [property]: answer } });
}

/** One question to a new member. Each one is a screen of its own, so that people can go back. */
export function Questionnaire() {
  const [styles] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const params = useParams('Questionnaire');
  const log = useSignUpStep({ screenName: SIGN_UP_SCREENS.QUESTIONNAIRE, provider: params.provider });
  // Has three states: undefined while the first question loads, false when there is none to ask,
  // and otherwise the question itself.
  const [question, setQuestion] = useState<OnboardingQuestion | false | undefined>(params.data);
  const [selection, setSelection] = useState<OnboardingAnswer[]>([]);
  const [ownText, setOwnText] = useState('');
  const { isRunning: isSending, run } = useOneRun();

  // Only a screen opened without a question fetches one, so going back to an earlier question
  // shows it again without a request.
  const isFirst = !params.data;
  useEffect(() => {
    void preloadBusinessSignUpImages();
    // No question and no response in time both become false, which sets off `skip` below. Leaving
    // undefined here would show the loader for good.
    if (isFirst) void waitInSignUp(getNextQuestion()).then((first) => setQuestion(first ?? false));
  }, [isFirst]);

  // Replaces this screen instead of adding to it, as it has nothing to show if the person came
  // back to it.
  const skip = useEffectEvent(() => navigation.dispatch(replaceWith('SelectFavoriteThemes', params)));
  // Waits for the focus, because the response may arrive while another screen is on top; the move
  // then happens on return.
  const isNothingAsked = question === false && isFocused;
  useEffect(() => {
    if (isNothingAsked) skip();
  }, [isNothingAsked]);

  // Also covers false, for the moment until `skip` takes effect. Hooks have to stay above this
  // return, since React needs the same ones in each render.
  if (!question) {
    return (
      <View style={styles.screen}>
        <Loader />
      </View>
    );
  }

  // Saves the reply first and asks for the next question only when that succeeded. The time limit
  // spans both requests together, and a timeout leaves `next` missing, which leads to the themes
  // just as the end of the questions does.
  const send = async (answers: OnboardingAnswer[], analyticsValue: string | string[], text?: string) => {
    if (!navigation.isFocused()) return;
    // Taken before the request, so that `here` can tell afterwards whether this is still the place
    // to navigate from.
    const here = rememberPlace();
    const next = await waitInSignUp(
      saveUserResponse(toReply(question, answers, text)).then(() => getNextQuestion(question.question_key)),
    );
    // Comes before the check of the place, so the answer is reported even if the person has left
    // in the meantime.
    tellAnalytics(question, analyticsValue);
    // The person may have gone back during the request.
    if (!here()) return;
    log(SIGN_UP_ACTIONS.NEXT);
    const nextParams = { ...params, backButton: true };
    // The next question goes on top under the same route name, and this screen keeps its own
    // selection and text beneath it.
    if (next) here()?.pushForce('Questionnaire', { ...nextParams, data: next });
    else here()?.navigate('SelectFavoriteThemes', nextParams);
  };

  const submit = (...answer: Parameters<typeof send>) => run(() => send(...answer));

  // A single choice normally needs no button. Once an answer that needs confirmation is selected,
  // the question is locked: all answers are disabled and the button appears. With several choices
  // the button is there from the start and nothing is locked.
  const isSingle = isSingleChoice(question);
  const isLocked = isSingle && selection.some(needsConfirmation);
  const isConfirmed = !isSingle || isLocked;

  // A plain answer to a single choice is sent without entering `selection`. The rest are toggled
  // and wait for the button.
  const choose = (answer: OnboardingAnswer) => {
    if (isSending) return;
    if (!isSingle || needsConfirmation(answer)) setSelection(toggleAnswer(selection, answer));
    else void submit([answer], capitalizeFirstLetter(answer.answer_key));
  };

  // The analytics value lists the answers in the order of `selection`, with the typed text in
  // place of the person's own answer. With a plain answer "music" and an own answer "Jazz" it is
  // ["Music", "Jazz"].
  const submitSelection = () =>
    submit(
      selection,
      selection.map((answer) => (isOwnAnswer(answer) ? ownText : capitalizeFirstLetter(answer.answer_key))),
      ownText,
    );

  // Closing the editor without text drops the person's own answer. In a single choice this is also
  // the way out of the lock, since the disabled answers can't be tapped to deselect them.
  const followEditor = (isOpen: boolean) => {
    if (!isOpen && !ownText) setSelection(selection.filter((answer) => !isOwnAnswer(answer)));
  };

  return (
    <View style={styles.screen}>
      <AuthHeader title={translate('screens').signup.title} backButton={params.backButton ?? true} />
      <View style={[styles.column, { paddingBottom: bottom + vs(20) }]}>
        <StepTitles title={question.title[LANGUAGE]} subtitle={question.subtitle?.[LANGUAGE]} gap={vs(16)} />
        <View style={styles.list}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[
              styles.answers,
              question.answers.length <= FEW_ANSWERS && styles.fewAnswers,
            ]}
          >
            {question.answers.map((answer) => {
              const isSelected = selection.some(({ id }) => id === answer.id);
              return (
                <ButtonWithOptionalInput
                  key={`${question.question_key}-${answer.id}`}
                  title={answer.label[LANGUAGE]}
                  subtitle={answer.description?.[LANGUAGE]}
                  icon={getIcon(answer, isSelected)}
                  onPress={() => choose(answer)}
                  isSelected={isSingle ? undefined : isSelected}
                  disabled={isLocked}
                  isInputVisible={isOwnAnswer(answer) && isSelected}
                  inputValue={ownText}
                  onInputChangeText={setOwnText}
                  setIsModalInputInFullscreen={followEditor}
                />
              );
            })}
          </ScrollView>
          {isSending && <View style={styles.cover}>{!isConfirmed && <Loader />}</View>}
        </View>
        {isConfirmed && (
          <SubmitButton
            title={translate('buttons').continue}
            isActive={isAnswerComplete(selection, ownText)}
            loading={isSending}
            onPress={submitSelection}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `cover` lies over the list alone and keeps its answers from being pressed during sending. It has
 * a loader only when there is no button, which otherwise shows the progress itself.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    column: {
      flex: 1,
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      paddingHorizontal: hs(20),
    },
    list: { flex: 1, marginBottom: vs(15) },
    answers: { flexGrow: 1, gap: vs(15) },
    fewAnswers: { justifyContent: 'flex-end' },
    cover: { position: 'absolute', inset: 0, backgroundColor: colors.disabled },
  });
