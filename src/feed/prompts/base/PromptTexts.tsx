/*
 * Writes a prompt's title and the line under it, both from the prompt in context. Their colour is
 * taken from the light theme directly, not from the active one.
 */
import { FontIndex } from '@/design/text/FontIndex';
import { NovariMarkdown } from '@/design/text/NovariMarkdown';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { usePromptData } from '../PromptContext';
import { readMediaPayload } from './mediaPayload';

const { solidBlack } = lightTheme.colors.brand;

export function PromptTitle() {
  const { prompt } = usePromptData();
  return (
    <NovariText role="heading" type="body" size="lg" weight="bold" color={solidBlack}>
      {prompt.prompt_text}
    </NovariText>
  );
}

/** A picture's text in markdown, a film's second line; nothing on other cards. */
export function PromptSubTitle() {
  const { prompt } = usePromptData();
  const { prompt_markdown, media } = readMediaPayload(prompt);

  // A picture without markdown falls through to the next check and ends as null there, since it is
  // no video.
  if (prompt.prompt_type === 'image' && prompt_markdown) {
    return <NovariMarkdown text={prompt_markdown} size="sm" weight="regular" color={solidBlack} partStyles={PARTS} />;
  }
  // An empty sub_title counts as a missing one.
  if (prompt.prompt_type !== 'video' || !media?.sub_title) return null;
  return (
    <NovariText type="body" size="sm" weight="regular" color={solidBlack}>
      {media.sub_title}
    </NovariText>
  );
}

/**
 * Kept outside the component, so each render hands over the same object.
 */
const PARTS = { strong: { fontFamily: FontIndex.DMSans.Medium_500 } };
