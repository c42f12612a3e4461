export { UpdatedSuccessfullyScreen as default } from '@/auth/account/UpdatedSuccessfullyScreen';
