/*
 * Builds four schools whose photo galleries differ, and the content entries that go with them. Two
 * schools have no entry and only their own list of photos, one has an entry with an empty list,
 * and one has stories, videos and pictures. The list of schools and the entries share the same
 * school objects, so ids and names agree between them.
 */
import { entry as cmsEntry } from './content/entries.ts';
import { pictureFile, schoolPhoto, videoFile } from './media.ts';
import { buildSchool, type School } from './schools.ts';
import type { SchoolEntry } from './schoolTable.ts';

// Schools whose galleries are unlike the others'. Found by search, like the other odd ones.
const [playfulId, plainId, emptyId, fullId] = [9011, 9012, 9013, 9014] as const;

/**
 * Common ground for the schools here: each spreads it and overrides what differs. The plain one
 * keeps the 2300 students and the colors but replaces name, short and city.
 */
const entry: SchoolEntry = {
  name: 'Marigold Point College',
  short: 'Marigold Point',
  city: 'Marigold Point',
  state: 'OR',
  setting: 'small',
  kind: 'college',
  isPublic: false,
  students: 2300,
  acceptance: 0.57,
  mascot: 'Salamanders',
  colors: ['#7C2D12', '#FDE68A'],
};

/** Editors have chosen nothing for it, and its own list of photos has blanks in it. */
function withoutGallery(inunId: number, about: Partial<SchoolEntry>): School {
  const school = buildSchool({ ...entry, ...about }, inunId);
  // Turns "a,b" into " a , b", so whoever splits the list at its commas has to trim each part.
  school.payload.IMAGE_URLS = ` ${String(school.payload.IMAGE_URLS).replaceAll(',', ' , ')}`;
  return school;
}

/** Has games, which nobody sees without a gallery. */
const playful = withoutGallery(playfulId, { note: 'partner' });
const plain = withoutGallery(plainId, { name: 'Thistledown College', short: 'Thistledown', city: 'Thistledown' });
/**
 * Unlike the two above it gets a content entry, whose media list is empty: a gallery with nothing
 * in it, not a missing one.
 */
const empty = buildSchool(
  { ...entry, name: 'Blankenford College', short: 'Blankenford', city: 'Blankenford' },
  emptyId,
);
const full = buildSchool(
  {
    ...entry,
    name: 'Kaleido Bay University',
    short: 'Kaleido Bay',
    city: 'Kaleido Bay',
    colors: ['#312E81', '#FDBA74'],
    mascot: 'Kingfishers',
  },
  fullId,
);

export const gallerySchools = [playful, plain, empty, full];

const photo = (number: number) => pictureFile(schoolPhoto(fullId, number));
/**
 * Five photos go round: seven texts get photos 1, 2, 3, 4, 5, 1, 2. Without a cta the field stays
 * null rather than becoming an object with only an id.
 */
const story = (id: number, title: string, texts: string[], cta: { display_text: string; url: string } | null) => ({
  __typename: 'ComponentFeaturedContentFeaturedContent',
  id,
  category: 'Story',
  name: full.entry.short,
  title,
  featured: true,
  cta: cta && { id, ...cta },
  slides: texts.map((subtitle, index) => ({ id: index + 1, subtitle, media: photo((index % 5) + 1) })),
});
/**
 * The id also decides what is featured: views 1 to 3 are, while the videos, numbered from 901 to
 * keep clear of the 35 views, are not.
 */
const file = (id: number, title: string, media_file: object) => ({
  __typename: 'ComponentMediaRawMedia',
  id,
  title,
  sub_title: full.entry.city,
  featured: id < 4,
  media_file,
});

const week = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
const fullGallery = [
  // stories and files count their ids separately: 1 and 2 are a photo each, too
  story(1, 'A week in seven pictures', week, { display_text: 'See what is next', url: '/my-tasks' }),
  story(2, 'One picture', ['That is all there is to say.'], null),
  file(901, 'The whole tour', videoFile('campus-tour')),
  file(902, 'Evening on the bay', videoFile('evening-lights')),
  file(903, 'Nobody has uploaded this one', videoFile('lost-and-never-found')),
  ...Array.from({ length: 35 }, (_, index) => file(index + 1, `View ${index + 1}`, photo((index % 5) + 1))),
];

/** What editors wrote about them. */
export const buildGalleryContent = () =>
  [
    { school: empty, media: [] },
    { school: full, media: fullGallery },
  ].map(({ school, media }) =>
    cmsEntry(school.inunId, `school-${school.inunId}`, {
      inun_id: school.inunId,
      name: school.entry.name,
      logo: null,
      school_major: null,
      media_gallery: { id: school.inunId, forSchool: school.entry.name, media },
      fast_track: null,
    }),
  );
