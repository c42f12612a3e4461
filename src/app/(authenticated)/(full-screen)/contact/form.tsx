export { ContactScreen as default } from '@/profile/contact/ContactScreen';
