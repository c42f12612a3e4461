export { ContactNovariSuccessScreen as default } from '@/school/tools/contact/ContactNovariSuccessScreen';
