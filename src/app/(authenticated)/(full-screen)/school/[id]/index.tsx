export { SchoolCardScreen as default } from '@/school/SchoolCardScreen';
