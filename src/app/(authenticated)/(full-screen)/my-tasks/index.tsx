export { MyTasksScreen as default } from '@/applications/tasks/MyTasksScreen';
