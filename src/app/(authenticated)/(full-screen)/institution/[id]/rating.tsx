export { EmergingPathwayRatingScreen as default } from '@/school/tools/rating/EmergingPathwayRatingScreen';
