export { AllEssaysScreen as default } from '@/lists/applications/AllEssaysScreen';
