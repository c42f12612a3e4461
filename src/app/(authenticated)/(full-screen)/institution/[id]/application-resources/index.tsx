export { EmergingPathwayApplicationResourcesScreen as default } from '@/institutions/EmergingPathwayApplicationResourcesScreen';
