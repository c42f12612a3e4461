export { FastTrackerFormGpaScreen as default } from '@/fasttrack/questions/FastTrackerFormGpaScreen';
