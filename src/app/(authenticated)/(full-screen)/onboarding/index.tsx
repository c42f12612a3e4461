export { WelcomeToOnboardingScreen as default } from '@/onboarding/welcome/WelcomeToOnboardingScreen';
