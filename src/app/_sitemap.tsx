export { Sitemap as default } from '@/shell/layouts/Sitemap';
