export { CollectionsScreen as default } from '@/lists/tab/CollectionsScreen';
