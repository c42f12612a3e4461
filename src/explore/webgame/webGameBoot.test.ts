import { expect, test } from 'vitest';
import { getWebGameBoot, toBootScript } from './webGameBoot';

const insets = { top: 24, bottom: 16, left: 0, right: 0 };
const ana = { first_name: 'Ana', last_name: null, email: 'ana@home.test', dob: '2009-03-05', information_consent: 1 };

test.each([
  {
    student: ana,
    profile: { graduation_year: 2027 },
    user: { dob: '2009-03-05', entry_year: '2028', information_consent: true },
  },
  {
    student: { ...ana, dob: null, information_consent: 0 },
    profile: null,
    user: { dob: '2000-01-01', entry_year: '2026', information_consent: false },
  },
  {
    student: { ...ana, dob: 'soon', information_consent: null },
    profile: {},
    user: { dob: '2000-01-01', entry_year: '2026', information_consent: false },
  },
])('a game knows $user of its player', ({ student, profile, user }) => {
  const boot = getWebGameBoot(student, profile, insets);
  expect(boot).toMatchObject({ version: 1, user: { first_name: 'Ana', last_name: '', ...user }, safeArea: insets });
});

test('no name ends the script that tells it', () => {
  const name = '</script><script>alert(1)//';
  const script = toBootScript(getWebGameBoot({ ...ana, first_name: name }, null, insets));
  expect(script).not.toContain('<');
  const window: { __NOVARI_BOOT__?: { user: { first_name: string } } } = {};
  new Function('window', script)(window);
  expect(window.__NOVARI_BOOT__?.user.first_name).toBe(name);
});
