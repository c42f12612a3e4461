export { ScholarshipCollectionRoute as default } from '@/content/scholarships/ScholarshipCollectionScreen';
