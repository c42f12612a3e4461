export { NotificationPreferencesScreen as default } from '@/onboarding/welcome/NotificationPreferencesScreen';
