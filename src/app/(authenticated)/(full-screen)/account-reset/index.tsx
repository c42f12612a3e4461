export { ClearHistoryScreen as default } from '@/auth/account/ClearHistoryScreen';
