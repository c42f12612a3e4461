export { FastTrackerFormProgramScreen as default } from '@/fasttrack/questions/FastTrackerFormProgramScreen';
