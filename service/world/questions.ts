/*
 * Holds the questions for new members as fixed data, with English texts only. Each question passes
 * its labels through answers, which makes the list of options from them.
 */
import type { OnboardingAnswer, OnboardingQuestion } from '@/models/onboarding';

/**
 * Ids follow the written order and start at 1 in each question, so an id means something only
 * together with its question. In the first question "other" gets id 4 and its own button type
 * instead of "checkbox".
 */
const answers = (type: OnboardingAnswer['button_type'], labels: Record<string, string>): OnboardingAnswer[] =>
  Object.entries(labels).map(([answer_key, en], index) => ({
    id: index + 1,
    answer_key,
    button_type: answer_key === 'other' ? 'other' : type,
    label: { en },
  }));

/** What new members are asked. */
export const QUESTIONS: OnboardingQuestion[] = [
  {
    question_key: 'where',
    title: { en: 'Where will you show art?' },
    subtitle: { en: 'Choose as many as you like' },
    answers: answers('checkbox', {
      home: 'At home',
      office: 'In my office',
      venue: 'In a shop, hotel or restaurant',
      other: 'Somewhere else',
    }),
  },
  {
    question_key: 'screen',
    title: { en: 'Which screen do you have in mind?' },
    answers: answers('radio', {
      tv: 'A TV on the wall',
      frame: 'A digital frame',
      projector: 'A projector',
      none: 'Just my phone for now',
    }),
  },
  {
    question_key: 'found',
    title: { en: 'How did you find us?' },
    answers: answers('radio', {
      friend: 'A friend',
      press: 'A magazine or website',
      exhibition: 'An exhibition',
      other: 'Something else',
    }),
  },
];
