export { CollectionScreen as default } from '@/content/collection/CollectionScreen';
