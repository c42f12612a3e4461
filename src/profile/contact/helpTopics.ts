/*
 * Holds the heading of the help center and its topics, in the order in which they are listed. A
 * topic's `text` labels its row; its other fields travel to the contact form as route params.
 */
import type { ThiingsKey } from '@/design/assets/ThiingsIndex';

/** What the form says at its top, and in the empty field. */
type ContactTexts = { title?: string; subtitle?: string; thiingsIcon?: ThiingsKey; placeholder?: string };

/**
 * Spread into the list's header, so the keys have to match the names of that component's props.
 */
export const helpCenter = {
  title: 'How can we help?',
  subtitle: 'Need help? We’ve got you.\nTell us what’s going on and we’ll get back\nto you as soon as possible.',
};

/**
 * The list uses `text` as its key, so each must be unique. What a topic leaves out is filled in by
 * `readContactTexts`: the first and the last carry no texts, so their form has the lifebuoy and
 * the standard placeholder, but no title.
 */
export const HELP_CENTER_TOPICS: (ContactTexts & { text: string })[] = [
  { text: "Something's not working" },
  {
    text: 'Specific question about a college',
    title: 'College-specific question',
    subtitle:
      'In the message, please let us know the college and your question and we’ll get back to you as soon as possible',
    thiingsIcon: 'collegeBuilding',
    placeholder: 'Tell us what college and what you’re looking for...',
  },
  {
    text: 'I want better matches. What do I do?',
    title: 'Improving Matches',
    subtitle:
      'To improve your matches, spend time update your profile and react to content in the discover feed. To update your profile, navigate to “Your Novari Profile” in the settings menu. Reach out with further questions below.',
    thiingsIcon: 'collegeBuilding',
  },
  {
    text: 'I have feedback or a feature idea',
    title: 'Feature Request',
    subtitle:
      'Thanks for being a Novari user! We’re always excited to review feature requests and ideas. Let us know what’s on your mind below, and if we have any questions, our team may contact you to follow up.',
    thiingsIcon: 'incandescentLightBulb',
    placeholder: 'Let us know what you’d like to add to Novari...',
  },
  {
    text: 'How do I delete my account?',
    title: 'How to delete your account',
    subtitle:
      'To delete your account, navigate to account settings, hit account details, and then hit the button to delete your account. If you’re still having issues, message us below.',
    thiingsIcon: 'deleteIcon',
  },
  { text: 'Something else? Write us a message' },
];
