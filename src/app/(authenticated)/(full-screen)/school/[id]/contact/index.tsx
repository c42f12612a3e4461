export { ContactNovariScreen as default } from '@/school/tools/contact/ContactNovariScreen';
