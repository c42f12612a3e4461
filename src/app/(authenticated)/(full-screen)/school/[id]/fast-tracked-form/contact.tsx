export { FastTrackerFormContactScreen as default } from '@/fasttrack/decision/FastTrackerFormContactScreen';
