export { Root as default } from '@/shell/routing/Root';
