import dayjs from 'dayjs';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { readStoredDay } from '@/core/utils/calendarDay';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';
import type { UserRecord } from '@/services/user/UserRecord';

type Student = Pick<UserRecord, 'first_name' | 'last_name' | 'email' | 'dob' | 'information_consent'>;

/** What a game learns of its player. */
export function getWebGameBoot(student: Student, profile: OnboardingProfile | null, insets: EdgeInsets) {
  const { first_name, last_name, email, dob, information_consent } = student;
  const { top, bottom, left, right } = insets;
  const graduationYear = Number(profile?.graduation_year);
  return {
    version: 1,
    user: {
      first_name: first_name ?? '',
      last_name: last_name ?? '',
      email: email ?? '',
      dob: dayjs(readStoredDay(dob) ?? '2000-01-01').format('YYYY-MM-DD'),
      entry_year: graduationYear ? String(graduationYear + 1) : '2026',
      information_consent: information_consent === 1,
    },
    safeArea: { top, bottom, left, right },
  };
}

/** The script that gives it to the page. A "<" in a name must not end the script that it stands in. */
export const toBootScript = (boot: object): string =>
  `window.__NOVARI_BOOT__ = ${JSON.stringify(boot).replaceAll('<', '\\u003c')}; true;`;
