export { ApplicationScreen as default } from '@/applications/screen/ApplicationScreen';
