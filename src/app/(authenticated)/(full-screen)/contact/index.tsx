export { HelpCenterScreen as default } from '@/profile/contact/HelpCenterScreen';
