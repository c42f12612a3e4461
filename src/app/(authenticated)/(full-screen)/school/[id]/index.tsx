export { SchoolDetailsWithCards as default } from '@/school/cards/SchoolDetailsWithCards';
