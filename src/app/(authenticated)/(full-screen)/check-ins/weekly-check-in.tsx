export { WeeklyCheckInScreen as default } from '@/checkins/history/WeeklyCheckInScreen';
