export { ConfirmContactScreen as default } from '@/institutions/concierge/ConfirmContactScreen';
