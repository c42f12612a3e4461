/*
 * Turns the prompt from the context into options with shares, and turns a pick into an intent.
 * Nothing is stored here: choose only reports, and selectedOption changes when the prompt carries
 * the new user_response.
 */
import { useMemo } from 'react';
import type { PromptCardProps } from '../PromptCardProps';
import { usePromptData } from '../PromptContext';
import { type ChoiceOption, calculateOptionPercentages } from './calculateOptionPercentages';

/** A question's options with their shares, and the student's choice, which stands once it is made. */
export function useChoice(onIntentCapture: PromptCardProps['onIntentCapture'], listOthers: boolean) {
  const { prompt } = usePromptData();
  const answer = prompt.user_response;
  // An empty text means that nothing was chosen; an answer of another shape, without selected,
  // counts as none too.
  const selectedOption = answer && 'selected' in answer ? answer.selected : '';
  const options = useMemo(() => {
    const { choice_options = [] } = (prompt.prompt_payload ?? {}) as { choice_options?: ChoiceOption[] };
    return calculateOptionPercentages(choice_options, prompt.metadata, selectedOption);
  }, [prompt, selectedOption]);

  const choose = (selected: string) => {
    // With A and B, choosing A reports ['B'] as a list or 'B' as a single text, and '' when there
    // is no other option.
    const others = options.map(({ choice_display_text }) => choice_display_text).filter((text) => text !== selected);
    onIntentCapture({
      promptId: prompt.prompt_id,
      user_prompt_uuid: prompt.user_prompt_uuid,
      intentType: 'choice',
      userResponse: { selected, notSelected: listOthers ? others : (others[0] ?? '') },
    });
  };

  return { options, selectedOption, choose };
}
