export { ShareProfileScreen as default } from '@/profile/share/ShareProfileScreen';
