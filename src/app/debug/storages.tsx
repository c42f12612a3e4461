export { Storages as default } from '@/shell/debug/Storages';
