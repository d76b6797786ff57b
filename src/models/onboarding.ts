/**
 * Types for a question and the answers listed under it; subtitle and description may be missing.
 */
export interface OnboardingAnswer {
  id: number;
  /** "other" asks for free text. */
  answer_key: string;
  button_type: 'radio' | 'checkbox' | 'other';
  label: { en: string };
  description?: { en: string };
}

export interface OnboardingQuestion {
  question_key: string;
  title: { en: string };
  subtitle?: { en: string };
  answers: OnboardingAnswer[];
}
