export { FastTrackerFormAddressScreen as default } from '@/fasttrack/result/FastTrackerFormAddressScreen';
