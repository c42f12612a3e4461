/*
 * Offers the student's own careers, interests or schools as options of a searchable list. The
 * question's `type` picks the source, `useOwnOptions` fetches it and shapes it into labels and
 * string values, and `multiple` picks the list that shows them.
 */
import { useMemo } from 'react';
import { type InterestRow, mapPrompts } from '@/profile/interests/mapPrompts';
import { useGetUserPromptsQuery } from '@/services/prompts/useGetUserPromptsQuery';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import type { QuestionOf } from '../sets/CheckInSet';
import type { AnswerInputProps, Option } from './answerInput';
import { MultiOption } from './MultiOption';
import { SingleOption } from './SingleOption';

type Props = AnswerInputProps & { question: QuestionOf<'ComponentCheckInQuestionDropdownQuestion'> };

/** A choice among the student's own things: what they have met in the feed, or their schools. */
export function CheckInDropdown({ question, ...input }: Props) {
  const options = useOwnOptions(question.type);
  const List = question.multiple ? MultiOption : SingleOption;
  return <List {...input} options={options} withSearch />;
}

const none: Option = { label: 'None', value: 'none' };

/**
 * Hooks can't be called conditionally, so both queries stand here and `enabled` holds back the one
 * that isn't needed. A null source fetches neither.
 */
function useOwnOptions(source: string | null): Option[] {
  const isCareer = source === 'Liked_Careers';
  const prompts = useGetUserPromptsQuery({}, { enabled: isCareer || source === 'Liked_Interests' });
  const schools = useGetSavedSchoolsQuery({ enabled: source === 'School_List' });

  return useMemo(() => {
    // Careers and interests come from the same query. When interests are asked for, a career row
    // gives true === false and is dropped.
    const isAsked = ({ prompt_type }: InterestRow) => (prompt_type === 'career') === isCareer;
    const own =
      source === 'School_List'
        ? (schools.data ?? []).map(({ name, entityId }) => ({ label: name, value: String(entityId) }))
        : mapPrompts(prompts.data?.prompts)
            .filter(isAsked)
            .map(({ title, promptId }) => ({ label: title, value: String(promptId) }));
    // Rows without a label are left out. 'None' comes last and is there even while the rows load.
    return [...own.filter(({ label }) => label), none];
  }, [source, isCareer, prompts.data, schools.data]);
}
