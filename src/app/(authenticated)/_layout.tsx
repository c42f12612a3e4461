export { AuthenticatedLayout as default } from '@/shell/layouts/AuthenticatedLayout';
