/** Pages that a link may lead to, besides the sections of a school. */
const KNOWN_PATHS = new Set([
  '/explore/swipes',
  '/explore/highlights',
  '/explore/games',
  '/schools/recs',
  '/schools/saved-schools',
  '/schools/collections',
  '/school/[id]/',
  '/school/[id]/application-resources',
  '/school/[id]/contact',
  '/school/[id]/deadlines',
  '/school/[id]/deadlines/done',
  '/school/[id]/deadlines/what-do-deadlines-mean',
  '/school/[id]/fast-tracked-form/',
  '/school/[id]/quiz',
  '/school/[id]/rating',
  '/school/[id]/take-notes',
  '/institution/[id]/',
  '/institution/[id]/contact-form',
  '/account-information',
  '/account-information/update-successful',
  '/account-reset',
  '/account-reset/verify',
  '/contact',
  '/contact/result',
  '/lesson',
  '/login/login',
  '/login/welcome',
  '/notifications/about-our-data',
  '/profile/cant-find-result',
  '/profile/edit',
  '/referral',
  '/search',
  '/settings',
  '/typewriter',
  '/(authenticated)/(full-screen)/re-engagement',
]);

const SCHOOL_SECTION =
  /^\/school\/\d+\/(contact|deadlines|quiz|rating|application-resources|fast-track|prepare|take-notes)$/;

/** A link's path has dots in place of its slashes, as in "school.42.deadlines". Undefined when it leads nowhere. */
export function deserializeDeepLinkPath(text: unknown): string | undefined {
  if (typeof text !== 'string' || !text) return undefined;
  const path = `/${text.trim().replace(/\.+/g, '/')}`;
  if (SCHOOL_SECTION.test(path)) return path;
  const known = path.replace('/(authenticated)/(tabs)', '');
  return KNOWN_PATHS.has(known) ? known : undefined;
}
