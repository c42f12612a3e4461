export { SchoolScreen as default } from '@/school/android/SchoolScreen';
