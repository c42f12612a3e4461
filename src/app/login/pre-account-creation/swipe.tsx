export { PreAccountSwipeScreen as default } from '@/auth/welcome/PreAccountSwipeScreen';
