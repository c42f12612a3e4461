export { PreAccountWelcomeScreen as default } from '@/auth/welcome/PreAccountWelcomeScreen';
