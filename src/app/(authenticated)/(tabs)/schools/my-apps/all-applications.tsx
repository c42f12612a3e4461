export { AllApplicationsScreen as default } from '@/lists/applications/AllApplicationsScreen';
