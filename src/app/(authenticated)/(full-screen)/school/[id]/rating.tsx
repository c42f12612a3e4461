export { SchoolRatingScreen as default } from '@/school/tools/rating/SchoolRatingScreen';
