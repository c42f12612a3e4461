export { AboutOurDataScreen as default } from '@/profile/data/AboutOurDataScreen';
