export { FinalMatchRateScreen as default } from '@/onboarding/finish/FinalMatchRateScreen';
