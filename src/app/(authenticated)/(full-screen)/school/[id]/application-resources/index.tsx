export { ApplicationResourcesScreen as default } from '@/school/tools/links/ApplicationResourcesScreen';
