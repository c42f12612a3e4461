export { FastTrackerFormNameScreen as default } from '@/fasttrack/questions/FastTrackerFormNameScreen';
