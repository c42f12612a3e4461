export { AccountDetailsFormScreen as default } from '@/auth/account/AccountDetailsFormScreen';
