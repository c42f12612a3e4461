export { EditQuestionScreen as default } from '@/profile/edit/EditQuestionScreen';
