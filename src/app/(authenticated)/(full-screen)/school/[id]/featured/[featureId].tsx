export { FeaturedContent as default } from '@/media/featured/FeaturedContent';
