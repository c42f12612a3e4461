export { AuthenticatedLayout as default } from '@/shell/layouts/AuthenticatedLayout';

/** What lies under a page that a link has opened into the closed app. */
export const unstable_settings = { anchor: '(tabs)' };
