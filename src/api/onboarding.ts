/** The questions after sign-up. */
import type { ApiResponse } from '@/models/api-response';
import type { OnboardingQuestion } from '@/models/onboarding';

import { post } from './post';

/** The question after the one just answered; false when there is none, or none can be read. */
export async function getNextQuestion(questionKey?: string): Promise<OnboardingQuestion | false> {
  const reply = await post<ApiResponse & { question?: OnboardingQuestion }>(
    '/onboardingQuestions/getNextQuestion',
    { questionKey },
  );
  const { question } = reply ?? {};
  const answers = question?.answers?.filter((answer) => answer?.label);
  return question?.title && answers?.length ? { ...question, answers } : false;
}

export interface OnboardingReply {
  questionKey: string;
  answers: { answerKey: string; customAnswer?: string }[];
}

export const saveUserResponse = (answer: OnboardingReply) =>
  post('/onboardingQuestions/saveUserResponse', { json: answer });
