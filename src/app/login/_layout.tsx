export { LoginSignupLayout as default } from '@/auth/login/LoginSignupLayout';
