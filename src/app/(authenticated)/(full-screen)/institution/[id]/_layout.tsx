export { EmergingPathwayLayout as default } from '@/institutions/EmergingPathwayLayout';
