import type { Entry } from './content/entries.ts';
import { buildSchoolContent } from './content/schoolContent.ts';
import { buildRequirements } from './requirements.ts';
import { buildSchool, type School } from './schools.ts';
import type { SchoolEntry } from './schoolTable.ts';

// Partners whose ways in are unlike the others'. Found by search, like the other odd ones.
const [noRegularId, rollingId] = [9031, 9032] as const;

const entry: SchoolEntry = {
  name: 'Elderbrook Crossing University of Agriculture and Music',
  short: 'Elderbrook Crossing',
  city: 'Elderbrook Crossing',
  // where the demo students live: they pay what the state's own students do
  state: 'IN',
  setting: 'rural',
  kind: 'university',
  isPublic: true,
  students: 12_800,
  acceptance: 0.62,
  mascot: 'Bullfinches',
  colors: ['#14532D', '#FDE68A'],
  note: 'partner',
};

/** Has missed its first deadline and has no regular one. Its name is too long for the small header. */
const noRegular = buildSchool(entry, noRegularId);
/** Takes applications all year, and has an early round besides. */
const rolling = buildSchool(
  {
    ...entry,
    name: 'Quillhaven Evening College',
    short: 'Quillhaven',
    city: 'Quillhaven',
    state: 'OR',
    kind: 'college',
    mascot: 'Night Owls',
    colors: ['#1E1B4B', '#C7D2FE'],
  },
  rollingId,
);

export const admissionSchools: School[] = [noRegular, rolling];

export function buildAdmissionRequirements(today: Date) {
  const inDays = (days: number) => new Date(today.getTime() + days * 86_400_000).toISOString().slice(0, 10);
  const none = { ea_1: null, ea_2: null, ed_1: null, ed_2: null, regular_deadline: null };
  const ways = [
    { ...none, rolling_deadline: false, ea_1: inDays(-6), ea_2: inDays(40) },
    { ...none, rolling_deadline: true, ea_1: inDays(25) },
  ];
  return buildRequirements(admissionSchools, today).map((row, index) => {
    const way = ways[index] as (typeof ways)[number];
    return {
      ...row,
      ...way,
      id: row.inun_id,
      ea_1_dt: way.ea_1,
      ea_2_dt: way.ea_2,
      ed_1_dt: null,
      ed_2_dt: null,
      rd_dt: null,
      payload: { ...row.payload, ...way, id: row.inun_id, regular_deadline: '' },
    };
  });
}

/** What editors wrote about them: one fast track is for sophomores too, the other names no grades. */
export function buildAdmissionContent(): Entry[] {
  const grades = [['sophomore', 'junior', 'senior'], []];
  return buildSchoolContent(admissionSchools).map((content, index) => ({
    ...content,
    id: admissionSchools[index]?.inunId ?? 0,
    fast_track: { ...(content.fast_track as object), eligible_grades: grades[index] },
  }));
}
