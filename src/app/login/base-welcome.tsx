export { BaseWelcome as default } from '@/auth/login/BaseWelcome';
