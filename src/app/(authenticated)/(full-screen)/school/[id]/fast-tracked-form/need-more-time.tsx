export { FastTrackerFormNeedMoreTimeScreen as default } from '@/fasttrack/result/FastTrackerFormNeedMoreTimeScreen';
