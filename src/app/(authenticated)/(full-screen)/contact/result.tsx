export { ContactResultScreen as default } from '@/profile/contact/ContactResultScreen';
