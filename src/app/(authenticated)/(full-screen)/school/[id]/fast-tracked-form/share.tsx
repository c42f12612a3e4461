export { FastTrackerFormShareScreen as default } from '@/fasttrack/result/FastTrackerFormShareScreen';
