import { config } from '@/core/settings/config';

/** Addresses of the school's photos; not every school has that many. */
export function getSchoolImages({ INUN_ID }: { INUN_ID: number }, count = 5): string[] {
  return Array.from(
    { length: Math.max(1, count) },
    (_, index) => `https://${config.cloudFront.url}/${INUN_ID}_${index + 1}.jpeg`,
  );
}
