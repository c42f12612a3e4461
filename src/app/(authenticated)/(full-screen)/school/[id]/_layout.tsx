export { SchoolLayout as default } from '@/school/profile/SchoolLayout';
