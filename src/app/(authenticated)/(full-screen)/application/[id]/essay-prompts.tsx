export { EssayPromptsScreenBySchool as default } from '@/applications/essays/EssayPromptsScreenBySchool';
