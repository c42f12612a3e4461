/*
 * Turns the items of a choice question into options, for a list that takes several answers or one
 * that takes a single answer.
 */
import { useMemo } from 'react';
import type { QuestionOf } from '../sets/CheckInSet';
import type { AnswerInputProps, Option } from './answerInput';
import { MultiOption } from './MultiOption';
import { SingleOption } from './SingleOption';

type Props = AnswerInputProps & { question: QuestionOf<'ComponentCheckInQuestionMultiQuestion'> };

export function CheckInMultiOption({ question, ...input }: Props) {
  return <MultiOption {...input} options={useItems(question)} />;
}

export function CheckInSingleOption({ question, ...input }: Props) {
  return <SingleOption {...input} options={useItems(question)} />;
}

/**
 * A missing list gives no options. Ids become strings, 7 to '7', as option values are, and the
 * memo keeps the same array until the items change.
 */
const useItems = ({ multi_item }: Props['question']): Option[] =>
  useMemo(() => (multi_item ?? []).map(({ label, id }) => ({ label: label ?? '', value: String(id) })), [multi_item]);
