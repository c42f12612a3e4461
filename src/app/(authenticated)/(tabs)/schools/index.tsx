export { SchoolsIndexScreen as default } from '@/lists/tab/SchoolsIndexScreen';
