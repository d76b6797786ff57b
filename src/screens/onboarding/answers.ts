/** Rules for the answers to a question. */
import type { OnboardingReply } from '@/api/onboarding';
import type { OnboardingAnswer, OnboardingQuestion } from '@/models/onboarding';

const OTHER = 'other';

/** Lets people type an answer of their own. */
export const isOwnAnswer = ({ answer_key: key }: OnboardingAnswer) => key === OTHER;

/** Needs a confirmation, even if any other answer is sent on press. */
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
