export { AccountDetailsDeleteScreen as default } from '@/auth/account/AccountDetailsDeleteScreen';
