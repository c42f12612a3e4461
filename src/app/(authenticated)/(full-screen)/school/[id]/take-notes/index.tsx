export { SchoolNotesScreen as default } from '@/school/tools/notes/SchoolNotesScreen';
