/*
 * Turns a school's admission facts into small badges. The testing badge takes plain flags and has
 * something to show in each case, while the selectivity badge works from the whole record and
 * stays away when no rate is found.
 */
import { IconIndex } from '@/design/assets/IconIndex';
import { BadgeV2, type BadgeV2Props } from '@/design/surfaces/BadgeV2';
import { SchoolSelectivityBadge } from '@/school/profile/cards/SchoolSelectivityBadge';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { findAcceptanceRate } from '@/services/schools/schoolSelectivity';

type Look = { label: string; color: BadgeV2Props['color'] };

const TESTING = {
  blind: { label: 'Test Blind', color: 'green' },
  optional: { label: 'Test Optional', color: 'yellow' },
  required: { label: 'Test Required', color: 'red' },
} satisfies Record<string, Look>;

/** Whether the school looks at test scores. One that doesn't consider them at all is "blind", whatever else it says. */
export function MatchCardV2TestingPolicy({
  testingBlind,
  testingOptional,
}: {
  testingBlind: boolean;
  testingOptional: boolean;
}) {
  // With neither flag set the school counts as "required": false and false give the red badge,
  // false and true the yellow one.
  const policy = testingBlind ? 'blind' : testingOptional ? 'optional' : 'required';
  return <BadgeV2 size="md" IconLeading={IconIndex.v2.Checklist} {...TESTING[policy]} />;
}

export function MatchCardV2Selectivity({ school }: { school: SchoolRecord }) {
  const acceptanceRate = findAcceptanceRate(school);
  // Compared with undefined and not by truthiness, so a rate of 0 would still get its badge.
  return acceptanceRate === undefined ? null : <SchoolSelectivityBadge acceptanceRate={acceptanceRate} />;
}
