export { MyProfileLayout as default } from '@/profile/share/MyProfileLayout';
