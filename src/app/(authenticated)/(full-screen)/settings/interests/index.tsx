export { MyInterestsScreen as default } from '@/profile/interests/MyInterestsScreen';
