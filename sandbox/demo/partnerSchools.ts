import type { Entry } from './content/entries.ts';
import { buildSchoolContent } from './content/schoolContent.ts';
import { buildSchool, type School } from './schools.ts';
import type { SchoolEntry } from './schoolTable.ts';

// Partners whose fast tracks are unlike the others'. Found by search, like the other odd ones.
const [strictId, precisePartnerId, bareId] = [9506, 9507, 9508] as const;

const entry: SchoolEntry = {
  name: 'Ironbridge Institute',
  short: 'Ironbridge',
  city: 'Ironbridge',
  state: 'OH',
  setting: 'urban',
  kind: 'technical',
  isPublic: true,
  students: 9400,
  acceptance: 0.48,
  mascot: 'Night Herons',
  colors: ['#7F1D1D', '#FBBF24'],
  note: 'partner',
};

/** Asks for more years of math and science, most of all for nursing and engineering. */
const strict = buildSchool(entry, strictId);
/** Its minimum is a GPA that no scale writes exactly. */
const precise = buildSchool(
  { ...entry, name: 'Thirdmile College', short: 'Thirdmile', city: 'Thirdmile', kind: 'college', mascot: 'Rabbits' },
  precisePartnerId,
);
/** No video, no logo, no majors, and one color only. */
const bare = buildSchool(
  { ...entry, name: 'Barefield College', short: 'Barefield', city: 'Barefield', kind: 'college', mascot: 'Sparrows' },
  bareId,
);
Object.assign(bare.payload, { SECONDARY_HEX_CODE: null });

export const partnerSchools: School[] = [strict, precise, bare];

const strictMajors = [
  ['Civil Engineering', 'bs-civil-engineering'],
  ['Mechanical Engineering', 'bs-mechanical-engineering'],
  ['Nursing', 'bsn-nursing'],
  ['Business', 'ba-business'],
  ['English', 'ba-english'],
];

/** What editors wrote about them. */
export function buildPartnerContent(): Entry[] {
  const [ofStrict, ofPrecise, ofBare] = buildSchoolContent(partnerSchools) as unknown as [Content, Content, Content];
  ofStrict.school_major = {
    majors: strictMajors.map(([display_title, school_major_code], index) => ({
      id: strictId * 100 + index,
      display_title,
      school_major_code,
    })),
  };
  ofPrecise.fast_track.acceptance_criterion = [
    { id: 1, criterion_type: 'gpa_numerator', minimum_threshold: 3.33, class_standing_modifier: null },
  ];
  Object.assign(ofBare, { logo: null, school_major: null });
  ofBare.fast_track.acceptance_video = null;
  return [ofStrict, ofPrecise, ofBare].map((content) => ({ ...content, id: Number(content.inun_id) }));
}

type Content = Entry & { fast_track: Record<string, unknown> };
