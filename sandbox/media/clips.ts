/** The videos beside this file, each with the picture that it was made from and that stands for it in a list. */
export const clips: Record<string, string> = {
  'morning-walk': '6577_2.jpeg',
  'studio-hour': '1f3a8_BE185D_FDE68A.jpeg',
  'evening-lights': '6579_5.jpeg',
  'game-day': '6579_4.jpeg',
  'campus-tour': '6575_1.jpeg',
};
