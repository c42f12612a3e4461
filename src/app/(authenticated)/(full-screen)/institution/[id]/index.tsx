export { EmergingPathwayDetailScreen as default } from '@/institutions/profile/EmergingPathwayDetailScreen';
