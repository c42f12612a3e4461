export type HistoryPart = 'resetProfile' | 'resetInterests' | 'resetRecsAndSaved';

type Description = {
  part: HistoryPart;
  title: string;
  text: string;
  /** What the student is told before it goes. */
  removes: string;
};

/** What a student can clear, in the order in which it is shown. */
export const historyParts: Description[] = [
  {
    part: 'resetProfile',
    title: 'Reset My Profile',
    text: 'Clear all details regarding my profile (like my graduation year, campus preferences, my academic interests, etc.)',
    removes: 'your profile information (graduation year, campus preferences, academic interests)',
  },
  {
    part: 'resetInterests',
    title: 'Reset My Interests',
    text: 'Clear all my answers on interests (likes, dislikes and superlikes) I have swiped on in Novari explore.',
    removes: 'your interest responses (likes, dislikes, and superlikes from explore)',
  },
  {
    part: 'resetRecsAndSaved',
    title: 'Reset My Recs & Saved Schools',
    text: 'Clear all my matched recommendations and saved schools from my list.',
    removes: 'your matched recommendations and saved schools',
  },
];
