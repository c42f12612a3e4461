export { SchoolScreenInBrowser as default } from '@/school/SchoolScreenInBrowser';
