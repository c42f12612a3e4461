export { SchoolDetailWithStickyHeader as default } from '@/school/android/SchoolDetailWithStickyHeader';
