import type { ComponentType } from 'react';
import type { PromptType } from '@/services/prompts/UserPrompt';
import { PromptCareer } from './career/PromptCareer';
import { PromptFourChoice } from './choice/PromptFourChoice';
import { PromptTwoChoice } from './choice/PromptTwoChoice';
import { PromptImage } from './image/PromptImage';
import { PromptMemoryGame } from './memory/PromptMemoryGame';
import type { PromptCardProps } from './PromptCardProps';
import { PromptZadEzud } from './quiz/PromptZadEzud';
import { PromptRec } from './recommendation/PromptRec';
import { PromptVideo } from './video/PromptVideo';

/** The card of each type of prompt. A type without one leaves its page empty. */
export const PROMPT_COMPONENTS_MAP: Record<PromptType, ComponentType<PromptCardProps>> = {
  'game-memory-side-by-side': PromptMemoryGame,
  'head-2-head': () => null,
  image: PromptImage,
  'multi2-1': PromptTwoChoice,
  'multi4-1': PromptFourChoice,
  'preview-wq': PromptZadEzud,
  video: PromptVideo,
  'rec-prompt': PromptRec,
  career: PromptCareer,
};
