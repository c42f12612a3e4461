export { ExploreLayout as default } from '@/explore/hub/ExploreLayout';
