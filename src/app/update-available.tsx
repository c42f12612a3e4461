export { UpdateAvailable as default } from '@/shell/updates/UpdateAvailable';
