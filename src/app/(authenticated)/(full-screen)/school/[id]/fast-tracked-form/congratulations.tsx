export { FastTrackerFormCongratulationsScreen as default } from '@/fasttrack/result/FastTrackerFormCongratulationsScreen';
