export { ExploreIndexScreen as default } from '@/explore/hub/ExploreIndexScreen';
