export { PreAccountCreationLayout as default } from '@/auth/welcome/PreAccountCreationLayout';
