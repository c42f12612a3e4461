export { SchoolScreen as default } from '@/school/SchoolScreen';
