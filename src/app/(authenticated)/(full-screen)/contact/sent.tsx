export { ContactSentScreen as default } from '@/profile/contact/ContactSentScreen';
