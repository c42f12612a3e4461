import { MySchoolListScreen } from './MySchoolListScreen';

/** "My Saves" as the first page of the schools tab. */
export function SchoolsList() {
  return <MySchoolListScreen hasTikoHeader />;
}
