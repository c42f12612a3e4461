/**
 * Picks the words for a match rate: the first entry whose upTo is not below the rate wins, so the
 * entries must stay in ascending order. A rate of 35 gets the first entry, 36 the second.
 */
const VERDICTS = [
  {
    upTo: 35,
    headline: "You're off to a great start!",
    body: 'The more Tiko knows about you, the better your matches get. You can always update your profile to unlock even stronger results.',
  },
  {
    upTo: 60,
    headline: 'Nice work!',
    body: "You've given Tiko a lot to work with. Fill in a few more details in your profile anytime to sharpen your matches even further.",
  },
];

/**
 * Answers whatever no entry covers, from just above 60 upwards.
 */
const BEST = {
  headline: "You're a matching pro!",
  body: "Tiko has everything needed to find you some seriously great college matches. Let's see what's out there.",
};

/** What Tiko says to a match rate. */
export const getVerdict = (matchRate: number) => VERDICTS.find(({ upTo }) => matchRate <= upTo) ?? BEST;
