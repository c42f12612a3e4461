export { AccountDetailsUpdatedScreen as default } from '@/auth/account/AccountDetailsUpdatedScreen';
