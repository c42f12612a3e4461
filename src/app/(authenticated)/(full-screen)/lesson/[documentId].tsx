export { LessonScreen as default } from '@/content/lesson/LessonScreen';
