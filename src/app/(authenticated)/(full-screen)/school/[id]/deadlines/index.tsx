export { SchoolDeadlinesScreen as default } from '@/school/tools/deadlines/SchoolDeadlinesScreen';
