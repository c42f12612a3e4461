/*
 * Picks from a school's record the addresses worth a button, each with its kind and a label.
 */
import type { SchoolRecord } from '@/services/entities/SchoolRecord';

/**
 * The order counts twice: it is the order of the result within each group, and it decides which
 * social links are kept when there are more than three.
 */
const kinds = [
  { kind: 'web', field: 'URL_ADDRESS', label: 'Website' },
  { kind: 'pricing', field: 'URL_ADDRESS_PRICE_CALC', label: 'Net price calculator' },
  { kind: 'facebook', field: 'URL_FACEBOOK', label: 'Facebook' },
  { kind: 'instagram', field: 'URL_INSTAGRAM', label: 'Instagram' },
  { kind: 'twitter', field: 'URL_TWITTER', label: 'Twitter' },
  { kind: 'linkedin', field: 'URL_LINKEDIN', label: 'LinkedIn' },
  { kind: 'youtube', field: 'URL_YOUTUBE', label: 'YouTube' },
] as const;

/**
 * Derived from the table, so a new row there widens the type by itself.
 */
export type SchoolLinkKind = (typeof kinds)[number]['kind'];
type SchoolLink = { kind: SchoolLinkKind; address: string; label: string };

const MOST_SOCIAL_LINKS = 3;

/** The school's own pages, then at most three of its social ones. An empty address takes no place. */
export function getSchoolLinks(school: Partial<SchoolRecord>): SchoolLink[] {
  // Null, missing and blank addresses are dropped before the cut to three, so they can't use up a
  // social place.
  const links = kinds.flatMap(({ kind, field, label }) => {
    const address = school[field]?.trim();
    return address ? [{ kind, address, label }] : [];
  });
  const isOwn = ({ kind }: SchoolLink) => kind === 'web' || kind === 'pricing';
  return [...links.filter(isOwn), ...links.filter((link) => !isOwn(link)).slice(0, MOST_SOCIAL_LINKS)];
}
