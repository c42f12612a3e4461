export { AllNotesScreen as default } from '@/lists/applications/AllNotesScreen';
