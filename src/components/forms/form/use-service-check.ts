import { useRef } from 'react';

/** Repeats the check of a field's text; true if it may be used. */
export type Confirm = () => Promise<boolean>;

/**
 * Called by a field on every edit. If the service couldn't be asked, the text is reported as valid, with a `confirm`
 * that the form must call before it is sent.
 */
export type ReportVerdict = (text: string, isValid: boolean, confirm?: Confirm) => void;

/** Checks a field's text with the service. Responses for older texts are ignored. */
export function useServiceCheck<Answer>(
  initialText: string,
  ask: (text: string, isAwaited: () => boolean) => Promise<Answer | undefined>,
  report: ReportVerdict,
) {
  const newestText = useRef(initialText);
  /** Until the field is left, an alert about a failed check would swallow what people type. */
  const isTyping = useRef(false);
  const unjudgedText = useRef<string>(undefined);
  const freeText = useRef<string>(undefined);
  const question = useRef<{ text: string; isFree: Promise<boolean> }>(undefined);

  /**
   * `judge` reports the response to the form and returns whether the text is free. `isFormWaiting`: the form called
   * `confirm`.
   */
  function check(
    text: string,
    judge: (answer: Answer, isFormWaiting: boolean) => boolean,
    isFormWaiting = false,
  ): Promise<boolean> {
    if (question.current?.text === text) return question.current.isFree;
    // Pressing the form's button blurs the field, which checks again: reporting "invalid" would disable the button
    // during the press.
    if (unjudgedText.current !== text) report(text, false);
    const isFree = ask(text, () => isFormWaiting || !isTyping.current).then((answer) => {
      if (question.current?.isFree === isFree) question.current = undefined;
      if (newestText.current !== text) return false;
      unjudgedText.current = answer === undefined ? text : undefined;
      if (answer === undefined) {
        report(text, true, () => check(text, judge, true));
        return false;
      }
      const isNowFree = judge(answer, isFormWaiting);
      if (isNowFree) freeText.current = text;
      return isNowFree;
    });
    question.current = { text, isFree };
    return isFree;
  }

  return {
    check,
    /** `isKnownFree`: the text was suggested by the service. */
    keep: (text: string, isKnownFree = false) => {
      newestText.current = text;
      isTyping.current = true;
      if (isKnownFree) freeText.current = text;
    },
    /** The field calls it on blur, before it checks. */
    endTyping: () => {
      isTyping.current = false;
    },
    /** Confirmed already: another request would only delay the form. */
    isFree: (text: string) => freeText.current === text,
    isUnjudged: (text: string) => unjudgedText.current === text,
  };
}
