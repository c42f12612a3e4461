/** What the filters of the search offer, in the order in which the sheet shows it. */
export const searchFilterOptions = {
  /** Numbers of students, from and to. */
  SIZE_OPTIONS: [
    { value: [0, 999], label: '<1k' },
    { value: [1000, 2499], label: '1k-2.5k' },
    { value: [2500, 7499], label: '2.5k-7.5k' },
    { value: [7500, 14999], label: '7.5k-15k' },
    { value: [15000, 99999], label: '15k+' },
  ] as { value: [number, number]; label: string }[],
  /** Acceptance rates in percent. */
  SELECTIVITY_OPTIONS: [
    { value: 5, label: 'Very High <_ 5%' },
    { value: 20, label: 'High <_ 20%' },
    { value: 40, label: 'Medium <_ 40%' },
    { value: 60, label: 'Low <_ 60%' },
    { value: 75, label: 'Very Low > 60%' },
  ],
  CAMPUS_SETTING_OPTIONS: [
    { value: 'urban', label: 'Urban' },
    { value: 'suburban', label: 'Suburban' },
    { value: 'college_town', label: 'College Town' },
    { value: 'rural', label: 'Rural' },
  ],
  CONTROL_OPTIONS: [
    { value: '1', label: 'Public' },
    { value: '2', label: 'Private' },
  ] as { value: '1' | '2'; label: string }[],
  PROXIMITY_OPTIONS: [
    { value: true, label: 'Close to home' },
    { value: false, label: 'Pick on map' },
  ],
};
