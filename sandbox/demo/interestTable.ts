/*
 * Holds the texts of cards about interests, majors and careers as plain tables, without logic of
 * their own. The keys of the late interests do more than group the cards: addInterests takes them
 * as the domains whose prompts it marks as seen or liked, so a key must be spelled exactly like
 * the domain in prompts_json. Renaming a key on one side only would leave that student without
 * these likes, and no error would tell. The other two entries stand outside that table and add no
 * domain to the search. Some notes mark words with double asterisks, which belong to the text.
 */
import type { CareerEntry, ImageEntry } from './promptTable.ts';

/** Small thoughts that come late in a catalogue: a first feed doesn't reach them. */
// biome-ignore format: a row of the table stays on its line
export const lateInterests: Record<string, ImageEntry[]> = {
  'Arts, Media': [
    { text: 'Paint a mural in town', emoji: '🖌️', category: 'Art', note: 'A wall, forty buckets, and a whole street that watches.' },
    { text: 'Host a late-night radio show', emoji: '📻', category: 'Media', note: 'Three listeners count, too.' },
    { text: 'Print your own zine', emoji: '🗞️', category: 'Media', note: 'Fold, staple, hand out, **repeat**.' },
    { text: 'Make a short film in a weekend', emoji: '🎬', category: 'Media', note: 'No budget, one dog, a great ending.' },
    { text: 'Throw a bowl on a wheel', emoji: '🏺', category: 'Art', note: 'The first ten are ashtrays.' },
    { text: 'Draw from life', emoji: '✏️', category: 'Art', note: 'Twenty minutes a pose, then everyone trades paper.' },
    { text: 'Build sets for a musical', emoji: '🔨', category: 'Art', note: 'Castles weigh less than you think.' },
    { text: 'Develop photos in a darkroom', emoji: '📷', category: 'Art', note: 'Red light, quiet music, and a picture that **appears**.' },
    { text: 'Write for the campus paper', emoji: '📝', category: 'Media', note: 'The deadline is always tonight.' },
    { text: 'Design a game with friends', emoji: '🕹️', category: 'Media', note: 'Someone has to draw the slimes.' },
    { text: 'Play in an orchestra', emoji: '🎻', category: 'Art', note: 'Sixty people breathe in together.' },
    { text: 'Learn to animate', emoji: '🐸', category: 'Media', note: 'Twenty-four drawings make one second of frog.' },
    { text: 'Read poems on a small stage', emoji: '🎤', category: 'Art', note: 'Snapping fingers instead of applause.' },
    { text: 'Record a podcast', emoji: '🎙️', category: 'Media', note: 'Ask your grandmother first.' },
  ],
  Sports: [
    { text: 'Row at sunrise', emoji: '🚣', category: 'Athletics', note: 'Eight people, one rhythm, **no phones**.' },
    { text: 'Climb indoors', emoji: '🧗', category: 'Athletics', note: 'Falling is part of the plan.' },
    { text: 'Run a relay', emoji: '🏃', category: 'Athletics', note: 'The baton is the hard part.' },
    { text: 'Learn to fence', emoji: '🤺', category: 'Athletics', note: 'Chess at two hundred beats a minute.' },
    { text: 'Play ultimate on the lawn', emoji: '🥏', category: 'Athletics', note: 'No referee. You talk it out.' },
    { text: 'Swim laps before class', emoji: '🏊', category: 'Athletics', note: 'Your best ideas come at lap nine.' },
    { text: 'Join a ski club', emoji: '⛷️', category: 'Athletics', note: 'Bus at five, back for dinner.' },
    { text: 'Try archery', emoji: '🏹', category: 'Athletics', note: 'Breathe out. **Let go.**' },
    { text: 'Skate to your classes', emoji: '🛹', category: 'Athletics', note: 'Watch out for the cobblestones.' },
    { text: 'Wrestle for your school', emoji: '🤼', category: 'Athletics', note: 'Six minutes can be very long.' },
    { text: 'Play table tennis in the dorm', emoji: '🏓', category: 'Athletics', note: 'The basement champion is somebody’s roommate.' },
    { text: 'Ride in a cycling team', emoji: '🚴', category: 'Athletics', note: 'Take turns in the wind.' },
    { text: 'Practice judo', emoji: '🥋', category: 'Athletics', note: 'First you learn how to fall.' },
    { text: 'Shoot hoops at midnight', emoji: '🏀', category: 'Athletics', note: 'The gym is open until one.' },
  ],
};

/** Nobody has written a lesson about them yet. */
export const majorWithoutLesson: ImageEntry = {
  text: 'Folklore',
  emoji: '🐉',
  category: 'Humanities',
  note: 'Every town has a ghost. Go and **ask about it**.',
};
/**
 * Mind the two ways of writing a list: does is a real array, while related packs its names into
 * one string with semicolons between them, so "Park ranger;Harbor pilot" stands for two careers
 * and no name may contain a semicolon. The wage is the number 0 and not a missing value, yet a
 * plain truth test in TypeScript treats both alike; code that must tell them apart has to compare
 * with null or undefined. The CareerEntry type makes the compiler check the fields when that type
 * changes.
 */
export const careerWithoutLesson: CareerEntry = {
  text: 'Lighthouse Keeper',
  emoji: '🗼',
  category: 'Nature',
  does: ['Keep the light burning', 'Log the weather', 'Show visitors the stairs'],
  certificates: '',
  related: 'Park ranger;Harbor pilot',
  wage: 0,
  growth: 'future decline',
  wageGrowth: 'low',
};
