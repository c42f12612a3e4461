export { FastTrackerFormTypeWriterScreen as default } from '@/fasttrack/intro/FastTrackerFormTypeWriterScreen';
