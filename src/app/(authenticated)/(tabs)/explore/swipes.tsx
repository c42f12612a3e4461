export { Swipes as default } from '@/feed/Swipes';
