export { UnknownPage as default } from '@/shell/routing/UnknownPage';
