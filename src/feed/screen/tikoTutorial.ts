import type { PromptType } from '@/services/prompts/UserPrompt';

export type TutorialAction = 'first_view' | 'first_back';

/** What Tiko says the first time that a student meets a kind of card, or comes back to one. */
export const tikoTutorial: Record<TutorialAction, Partial<Record<PromptType, string>>> = {
  first_view: {
    image: "This is a preference card. React to it and you'll get stronger recommendations!",
    'multi2-1': 'This is a head-to-head card. Make your pick between the two!',
    'multi4-1': 'This is a choice card. Make your pick and see how others responded!',
    'preview-wq': 'This is a personality quiz card. Jump into a quiz to discover who you are!',
  },
  first_back: { image: 'You can change your reactions at any point!' },
};
