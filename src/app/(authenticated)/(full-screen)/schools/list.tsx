export { MySchoolListScreen as default } from '@/lists/saves/MySchoolListScreen';
