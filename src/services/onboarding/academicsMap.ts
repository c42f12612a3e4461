/** The areas of study that a student can choose ("academic_interests"). */
export const academicsMap = {
  art: 'Art',
  business: 'Business',
  communications: 'Communications',
  computerscience: 'Computer Science',
  education: 'Education',
  engineering: 'Engineering',
  health: 'Health Sciences',
  humanities: 'Humanities',
  mathematics: 'Mathematics',
  naturalsciences: 'Natural Sciences',
  socialsciences: 'Social Sciences',
} as const;
