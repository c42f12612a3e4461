export { SchoolsList as default } from '@/lists/saves/SchoolsList';
