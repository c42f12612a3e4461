export { SchoolDeadlineTutorialScreen as default } from '@/school/tools/deadlines/SchoolDeadlineTutorialScreen';
