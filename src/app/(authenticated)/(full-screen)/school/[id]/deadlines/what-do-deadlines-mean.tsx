export { DeadlinesWatdoTheseMean as default } from '@/school/tools/deadlines/DeadlinesWatdoTheseMean';
