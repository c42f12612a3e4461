export { ScholarshipsScreen as default } from '@/content/scholarships/ScholarshipsScreen';
