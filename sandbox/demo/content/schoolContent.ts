/*
 * Derives the editorial content of each school from its record: logo, majors, a gallery and, for
 * schools marked as fast-tracked, the admission and scholarship rules. `buildSchoolContent` puts
 * the parts together with `majorsOf` and `fastTrackOf`, and `buildMajorLists` gives the full list
 * of majors from the same table of programs. Document ids rest on `inunId`, so they don't depend
 * on the order of the schools.
 */
import { mediaAddress, pictureFile, schoolPhoto, videoFile } from '../media.ts';
import { academicAreas, programs } from '../programs.ts';
import { Random } from '../Random.ts';
import type { School } from '../schools.ts';
import { entry } from './entries.ts';

/**
 * The position picks the photo: the first caption goes with photo 1, the fifth with photo 5.
 */
const slides = [
  'Move-in day',
  'First class, first friends',
  'Late lunch on the lawn',
  'Homework, sort of',
  'Good night',
];

/** What editors wrote about a school: logo, majors, pictures and stories, and the fast track of a partner. */
export const buildSchoolContent = (schools: School[]) =>
  schools.map((school, index) => {
    // The school's own `entry` is renamed, as it would otherwise hide the imported function
    // `entry` that is called below.
    const { inunId, entry: about, payload } = school;
    // Seeded with the school's name, so the choice of video depends on the school and not on its
    // place in the list.
    const random = new Random(`content of ${about.name}`);
    const photo = (number: number) => pictureFile(schoolPhoto(inunId, number));
    // Gallery ids are `inunId` times ten plus 0 to 4: school 7 gets 70 to 74. That leaves room for
    // ten items before they run into those of the next school.
    return entry(index + 1, `school-${inunId}`, {
      inun_id: inunId,
      name: about.name,
      logo: {
        ...pictureFile(`${mediaAddress}/logos/${inunId}.svg`),
        ext: '.svg',
        mime: 'image/svg+xml',
        formats: null,
      },
      school_major: entry(index + 1, `majors-${inunId}`, { majors: majorsOf(school) }),
      media_gallery: {
        id: index + 1,
        forSchool: about.name,
        media: [
          {
            __typename: 'ComponentFeaturedContentFeaturedContent',
            id: inunId * 10,
            category: 'Story',
            name: `A day at ${about.short}`,
            title: 'A day here',
            featured: true,
            cta: { id: inunId, display_text: 'Visit the website', url: payload.URL_ADDRESS },
            slides: slides.map((subtitle, number) => ({ id: number + 1, subtitle, media: photo(number + 1) })),
          },
          {
            __typename: 'ComponentMediaRawMedia',
            id: inunId * 10 + 1,
            featured: true,
            title: 'Walk with us',
            sub_title: 'One minute on campus',
            media_file: videoFile(random.pick(['morning-walk', 'evening-lights', 'studio-hour', 'game-day'])),
          },
          ...[2, 3, 4].map((number) => ({
            __typename: 'ComponentMediaRawMedia',
            id: inunId * 10 + number,
            featured: number === 2,
            title: ['The quad', 'Library steps', 'Game field'][number - 2],
            sub_title: about.city,
            media_file: photo(number),
          })),
        ],
      },
      fast_track: payload.fast_tracked ? fastTrackOf(school) : null,
    });
  });

/**
 * Keeps the programs whose `ACADEMICS_` field in the payload is truthy. Numbering happens after
 * the filter, so ids have no gaps: school 7 gets 700, 701 and so on, distinct from other schools
 * up to a hundred majors.
 */
const majorsOf = ({ inunId, payload }: Pick<School, 'inunId' | 'payload'>) =>
  academicAreas
    .flatMap((area) => Object.entries(programs[area]))
    .filter(([program]) => payload[`ACADEMICS_${program}`])
    .map(([program, display_title], index) => ({
      id: inunId * 100 + index,
      display_title,
      school_major_code: program.toLowerCase(),
    }));

/** The list of all majors belongs to no school. */
export const buildMajorLists = () => [
  entry(1, 'majors', {
    school: null,
    majors: academicAreas
      .flatMap((area) => Object.entries(programs[area]))
      .map(([program, display_title], index) => ({
        id: index + 1,
        display_title,
        school_major_code: program.toLowerCase(),
      })),
  }),
];

function fastTrackOf({ inunId, entry: about }: School) {
  // A school that admits fewer than 30 percent asks for 3.5, the others for 2.8; exactly 0.3
  // counts as the latter.
  const minimum = about.acceptance < 0.3 ? 3.5 : 2.8;
  // The lowest band starts at the school's minimum. With 2.8 all three bands stay; with 3.5 the
  // first would run from 3.5 down to 3.39, so the filter below drops it and the remaining two are
  // numbered 1 and 2. The points match the thresholds of the scholarship tiers: 10, 20 and 30.
  const bands: [from: number, to: number, points: number][] = [
    [minimum, 3.39, 10],
    [3.4, 3.69, 20],
    [3.7, 4, 30],
  ];
  return entry(inunId, `fast-track-${inunId}`, {
    for_school: about.name,
    eligible_grades: ['junior', 'senior'],
    acceptance_video: videoFile('game-day'),
    requested_data: [{ id: 1, name: 'gpa', data_type: 'number', is_required: true }],
    acceptance_criterion: [
      {
        id: 1,
        criterion_type: 'gpa_numerator',
        minimum_threshold: minimum,
        class_standing_modifier: 'junior',
        modifier_minimum: minimum + 0.1,
      },
      {
        id: 2,
        criterion_type: 'yearsHighSchoolMath',
        minimum_threshold: 3,
        class_standing_modifier: 'junior',
        modifier_minimum: 2,
      },
    ],
    scholarship_points_criterion: bands
      .filter(([from, to]) => from < to)
      .map(([minValue, maxValue, points], index) => ({
        id: index + 1,
        criterion_type: 'gpa',
        minValue,
        maxValue,
        points,
        class_standing_modifier: null,
      })),
    scholarship_tiers: [
      { id: 1, points_threshold: 10, amount: 4000, display_name: 'Welcome scholarship' },
      { id: 2, points_threshold: 20, amount: 8000, display_name: 'Merit scholarship' },
      { id: 3, points_threshold: 30, amount: 14000, display_name: 'Founders scholarship' },
    ],
  });
}
