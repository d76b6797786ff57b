import { useRef } from 'react';

/** Asks about the text of a field once more; true when it may be used. */
export type Confirm = () => Promise<boolean>;

/**
 * What a field tells its form with every edit. A text that the service has not judged stands in nobody's way: whoever sends
 * the form asks with `confirm` first.
 */
export type ReportVerdict = (text: string, isValid: boolean, confirm?: Confirm) => void;

/** Asks the service about the texts of a field. Only the answer about the newest text counts. */
export function useServiceCheck<Answer>(
  initialText: string,
  ask: (text: string) => Promise<Answer | undefined>,
  report: ReportVerdict,
) {
  const newestText = useRef(initialText);
  const unjudgedText = useRef<string>(undefined);
  const freeText = useRef<string>(undefined);
  const question = useRef<{ text: string; isFree: Promise<boolean> }>(undefined);

  /** `judge` tells the form what the answer means, and gives whether the text is free. The form may wait for it. */
  function check(
    text: string,
    judge: (answer: Answer, isFormWaiting: boolean) => boolean,
    isFormWaiting = false,
  ): Promise<boolean> {
    if (question.current?.text === text) return question.current.isFree;
    // A press on the form's button leaves the field, which asks again: the button must stay alive meanwhile.
    if (unjudgedText.current !== text) report(text, false);
    const isFree = ask(text).then((answer) => {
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
    /** `isKnownFree`: the service has proposed it. */
    keep: (text: string, isKnownFree = false) => {
      newestText.current = text;
      if (isKnownFree) freeText.current = text;
    },
    /** Needs no further question, which would only hold the form up. */
    isFree: (text: string) => freeText.current === text,
    isUnjudged: (text: string) => unjudgedText.current === text,
  };
}
