export { PushNotificationsPreferenceScreen as default } from '@/onboarding/welcome/PushNotificationsPreferenceScreen';
