export { FastTrackerFormHighSchoolScreen as default } from '@/fasttrack/questions/FastTrackerFormHighSchoolScreen';
