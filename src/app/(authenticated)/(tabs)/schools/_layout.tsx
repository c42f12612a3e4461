export { SchoolsLayout as default } from '@/lists/tab/SchoolsLayout';
