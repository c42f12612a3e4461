export { OnboardingQuestionScreen as default } from '@/onboarding/flow/OnboardingQuestionScreen';
