export { MyInterestsByReactionScreen as default } from '@/profile/interests/MyInterestsByReactionScreen';
