export { DeadlinesDoneScreen as default } from '@/school/tools/deadlines/DeadlinesDoneScreen';
