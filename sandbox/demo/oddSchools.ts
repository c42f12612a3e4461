/*
 * Builds school records with gaps or extreme values and turns them into table rows, and gives a
 * student fast-track submissions. The schools made here come from one shared entry with a few
 * fields replaced, and the imported lists join them on the way to the rows. firstOddId ties both
 * halves together: the ids made here count up from it, and addFastTracks stays below it.
 */
import type { PGlite, Transaction } from '@electric-sql/pglite';
import { admissionSchools } from './admissionSchools.ts';
import { gallerySchools } from './gallerySchools.ts';
import { insertRows } from './insertRows.ts';
import { partnerSchools } from './partnerSchools.ts';
import { Random } from './Random.ts';
import { buildSchool, type School } from './schools.ts';
import type { SchoolEntry } from './schoolTable.ts';

/** Schools that a page has to cope with. They are found by search, and no student gets one by lot. */
export const firstOddId = 9001;

/**
 * Used as it is for the school with few photos; the others spread it and replace names, town and
 * mascot, so a change here reaches all three.
 */
const entry: SchoolEntry = {
  name: 'Windlestone University',
  short: 'Windlestone',
  city: 'Windlestone',
  state: 'ID',
  setting: 'small',
  kind: 'university',
  isPublic: true,
  students: 5200,
  acceptance: 0.64,
  mascot: 'Mountain Goats',
  colors: ['#1F5F5B', '#F6C177'],
};

/**
 * Gives 9001 to 9004. The cast states the length, which map loses.
 */
const [quietId, fewPhotosId, colorlessId, longNameId] = [0, 1, 2, 3].map((index) => firstOddId + index) as [
  number,
  number,
  number,
  number,
];

/** Tells only its name and town. */
const quiet = {
  INUN_ID: quietId,
  NAME: 'Quietwater College',
  NOVARI_NAME: 'Quietwater College',
  CITY: 'Quietwater',
  STATE_CODE: 'NE',
};

/** Photos 2 and 4 are missing, and editors have written nothing. */
const fewPhotos: School = { ...buildSchool(entry, fewPhotosId), missingPhotos: [2, 4] };

/** A partner that has given no colors. */
const colorless = buildSchool(
  {
    ...entry,
    name: 'Palewood College',
    short: 'Palewood',
    city: 'Palewood',
    mascot: 'White Moths',
    kind: 'college',
    note: 'partner',
  },
  colorlessId,
);
// Done after building, because the shared entry still brings two colors along.
Object.assign(colorless.payload, { PRIMARY_HEX_CODE: null, SECONDARY_HEX_CODE: null });

/** A name of 40 letters. */
const longName = buildSchool(
  {
    ...entry,
    name: 'Upper Saint Bartholomew State University',
    short: 'Saint Bartholomew',
    city: 'Upper Saint Bartholomew',
    mascot: 'Greater Prairie Chickens',
  },
  longNameId,
);

export const oddSchools = [fewPhotos, colorless, longName, ...gallerySchools, ...admissionSchools, ...partnerSchools];
export const oddSchoolsWithContent = [colorless, longName];

/**
 * The quiet one joins only here, since it is a bare payload and not a School.
 */
export const oddSchoolRows = [quiet, ...oddSchools.map(({ payload }) => payload)].map((payload) => ({
  id: String(payload.INUN_ID),
  inun_id: payload.INUN_ID,
  payload,
}));

/** A senior who has heard from three partners: accepted, accepted and on the mailing list, and deferred. */
export async function addFastTracks(
  database: PGlite | Transaction,
  student: { id: string; firstName: string; lastName: string; phone: string },
): Promise<void> {
  // Takes the three highest ids below 9001. A payload without the flag yields null and drops out,
  // and fewer partners simply mean fewer submissions.
  const { rows } = await database.query<{ inun_id: number }>(
    `SELECT inun_id FROM schools_json WHERE (payload->>'fast_tracked')::boolean AND inun_id < $1 ORDER BY inun_id DESC LIMIT 3`,
    [firstOddId],
  );
  const random = new Random(`fast tracks of ${student.id}`);
  // Matched to the rows by position, so the partner with the highest id gets the first answer.
  // There must be as many as the query's limit.
  const answers = [
    { status: 'accepted', mailing_address: null },
    { status: 'accepted', mailing_address: '12 Sycamore Lane', city: 'Elm Fork', state: 'IN', zipcode: '47649' },
    { status: 'deferred - follow up', mailing_address: null },
  ];
  await insertRows(database, {
    fast_track_submissions: rows.map(({ inun_id }, index) => ({
      id: random.uuid(),
      supabase_id: student.id,
      inun_id,
      first_name: student.firstName,
      last_name: student.lastName,
      phone: student.phone,
      gpa_numerator: '3.6',
      gpa_denominator: '4',
      information_consent: true,
      created_at: new Date(),
      updated_at: new Date(),
      ...answers[index],
    })),
  });
}
