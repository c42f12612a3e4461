/*
 * Shows a picture card with a title and subtitle, and wires its call to action to the prompt's
 * lesson.
 */
import { getCallToActionProps } from '../base/callToAction';
import { PicturePanel } from '../base/FittingColumn';
import { PictureCard } from '../base/PictureCard';
import { PromptSubTitle, PromptTitle } from '../base/PromptTexts';
import type { PromptCardProps } from '../PromptCardProps';
import { usePromptData } from '../PromptContext';

/** One picture and a thought. */
export function PromptImage({ onActionCapture, ...cardProps }: PromptCardProps) {
  const { prompt } = usePromptData();
  // onActionCapture is taken out of the props above because it is used here and not passed on by
  // the spread. The callback reports a lessons action that carries the prompt's ids, the prompt
  // itself and the id of the lesson document.
  const callToAction = getCallToActionProps(prompt, () =>
    onActionCapture({
      promptId: prompt.prompt_id,
      user_prompt_uuid: prompt.user_prompt_uuid,
      actionType: 'lessons',
      promptState: { prompt },
      userAction: { action: 'lessons', payload: { documentId: prompt.lesson_strapi_document_id } },
    }),
  );
  return (
    <PictureCard {...cardProps} callToAction={callToAction}>
      <PicturePanel>
        <PromptTitle />
        <PromptSubTitle />
      </PicturePanel>
    </PictureCard>
  );
}
