export { ClearHistoryVerifyScreen as default } from '@/auth/account/ClearHistoryVerifyScreen';
