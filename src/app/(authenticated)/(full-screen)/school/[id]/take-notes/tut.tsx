export { SchoolNotesTutorialScreen as default } from '@/school/tools/notes/SchoolNotesTutorialScreen';
