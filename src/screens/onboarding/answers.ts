/** What a question takes for an answer. */
import type { OnboardingReply } from '@/api/onboarding';
import type { OnboardingAnswer, OnboardingQuestion } from '@/models/onboarding';

const OTHER = 'other';

/** Takes a text of the person's own. */
export const isOwnAnswer = ({ answer_key: key }: OnboardingAnswer) => key === OTHER;

/** Has to be confirmed, even where a press on any other answer is enough. */
export const needsConfirmation = ({ button_type: type }: OnboardingAnswer) => type === OTHER;

export const isSingleChoice = ({ answers }: OnboardingQuestion) =>
  answers.some(({ button_type: type }) => type === 'radio');

export function toggleAnswer(selection: OnboardingAnswer[], answer: OnboardingAnswer): OnboardingAnswer[] {
  const others = selection.filter(({ id }) => id !== answer.id);
  return others.length < selection.length ? others : [...selection, answer];
}

export const isAnswerComplete = (selection: OnboardingAnswer[], ownText: string) =>
  selection.length > 0 && (!selection.some(isOwnAnswer) || ownText.trim() !== '');

export const toReply = (
  { question_key: questionKey }: OnboardingQuestion,
  answers: OnboardingAnswer[],
  ownText?: string,
): OnboardingReply => ({
  questionKey,
  answers: answers.map((answer) => ({
    answerKey: answer.answer_key,
    ...(isOwnAnswer(answer) && { customAnswer: ownText }),
  })),
});
