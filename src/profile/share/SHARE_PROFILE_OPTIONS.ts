import { IconIndex } from '@/design/assets/IconIndex';

/** The parts of the profile that a document can hold. */
export const SHARE_PROFILE_OPTIONS = [
  {
    value: 'profile_and_basic_interests',
    title: 'Profile and basic interests',
    description: 'Your background and preferences like size, location, etc.',
    Icon: IconIndex.v2.UserCheck,
  },
  {
    value: 'academic_interests',
    title: 'Academic interests',
    description: "Academic programs you've liked and super-liked",
    Icon: IconIndex.v2.BookClosed,
  },
  {
    value: 'career_interests',
    title: 'Career interests',
    description: "Careers you've liked and super-liked",
    Icon: IconIndex.v2.Stars,
  },
  {
    value: 'experiential_interests',
    title: 'Experiential interests',
    description: "School criteria you've liked and super-liked",
    Icon: IconIndex.Heart,
  },
  {
    value: 'saved_schools',
    title: 'Saved schools',
    description: "Schools you've added to your list",
    Icon: IconIndex.v2.FileCheck,
  },
  {
    value: 'recommended_schools',
    title: 'Recommended schools',
    description: "Schools you've been recommended from your search",
    Icon: IconIndex.v2.ThumbUp,
  },
] as const;
