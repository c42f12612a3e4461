export { ResourcesScreen as default } from '@/lists/tab/ResourcesScreen';
