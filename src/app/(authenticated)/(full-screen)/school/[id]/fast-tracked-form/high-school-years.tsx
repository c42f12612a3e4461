export { FastTrackerFormHighSchoolYearsScreen as default } from '@/fasttrack/questions/FastTrackerFormHighSchoolYearsScreen';
