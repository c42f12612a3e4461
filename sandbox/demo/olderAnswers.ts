/** Answers as earlier versions of the app stored them; students who came then still have them. */
export const olderAnswers: Record<string, unknown> = {
  how_do_you_identify: {
    gender: { code: 'female', gender: 'Female' },
    race: { code: 'asian', race: 'Asian' },
    ethnicity: { code: 'not_hispanic', ethnicity: 'Not Hispanic or Latino' },
  },
  school_proximity: { displayText: 'Within 50 miles of home' },
  highschool_attended: { id: 11, full_name: "ST. MARY'S HIGH", city: 'ELM FORK', state: 'in', ceeb: '150011' },
};
