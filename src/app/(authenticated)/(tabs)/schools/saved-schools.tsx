export { SavedSchoolsScreen as default } from '@/lists/tab/SavedSchoolsScreen';
