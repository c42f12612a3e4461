export { Home as default } from '@/shell/tabs/Home';
