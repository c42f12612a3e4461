import { useEffect, useEffectEvent } from 'react';
import type { CheckInAnswerValue } from '@/services/checkins/CheckInAnswerValue';

export type Answer = CheckInAnswerValue['answer'];

/** What every input of a check-in question takes. */
export type AnswerInputProps = {
  /** The question, for a screen reader. */
  label?: string;
  /** Hears the answer as soon as the input shows, and after each change. */
  onChange: (answer: Answer) => void;
  /** Shows `initialValue`, and takes no other answer. */
  readOnly?: boolean;
  initialValue?: Answer;
};

export type Option = { label: string; value: string };

export function useReportedAnswer(answer: Answer, onChange: (answer: Answer) => void): void {
  const report = useEffectEvent(onChange);
  useEffect(() => report(answer), [answer]);
}

/** Older answers may hold one option where the question takes several now, or the other way round. */
export function toLabels(answer: Answer | undefined): string[] {
  if (answer === null || answer === undefined) return [];
  return Array.isArray(answer) ? answer : [String(answer)];
}
