export { EssayPromptScreenByEssayType as default } from '@/applications/essays/EssayPromptScreenByEssayType';
