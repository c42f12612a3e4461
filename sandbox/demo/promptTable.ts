/*
 * Holds the texts from which the demo's prompts are made: fields of study, experiences, careers,
 * questions, clips and word pairs. Nothing is computed here; buildPrompts in prompts.ts maps each
 * table to a pile of prompts and deals the piles out in turn, so the order of rows is the order in
 * which a table's prompts appear. Position also chooses background colors and some hints, and the
 * wording of a row becomes its key, so moving or rewording a row changes more than what is read on
 * the screen.
 */
import type { AcademicArea } from './programs.ts';

/** A picture with a thought: fields of study, and things that make up student life. */
export type ImageEntry = {
  /**
   * Shown as the prompt and also cut down to its key: 'Graphic Design' gives image_graphic_design,
   * and the lesson id lesson-graphic-design. Majors and experiences share the prefix 'image', so a
   * text must be unique across both tables, and rewording one gives the prompt a new key.
   */
  text: string;
  /**
   * Becomes part of the picture's address by its code points, so 🎨 turns into 1f3a8. A sign made
   * of several code points gets them joined by hyphens, which means that two signs that look alike
   * can still lead to different addresses.
   */
  emoji: string;
  /**
   * Becomes the prompt's primary category and the first of its categories. It is a label in plain
   * words, unlike the area, which is a code.
   */
  category: string;
  /**
   * Handed on unchanged as prompt_markdown, so a pair of double asterisks marks strong text. An
   * asterisk meant literally would have to be escaped.
   */
  note: string;
  /**
   * Its presence decides two things in imageOf: the prompt gets a lesson id, and the area is added
   * as a second category, as in 'Art' and 'art' for Graphic Design. The experiences leave it out
   * and therefore have one category and no lesson.
   */
  area?: AcademicArea;
  /**
   * Listed in the payload as common_careers, or as an empty list when left out. Rows at an odd
   * index also get a hint made of them: Theater, at index 1, says "It can lead to a job as Actor
   * or Stage manager." Graphic Design, at index 0, has no hint.
   */
  careers?: string[];
};

// biome-ignore format: a row of the table stays on its line
export const majors: ImageEntry[] = [
  { text: 'Graphic Design', emoji: '🎨', category: 'Art', area: 'art', note: 'Say it **without words**. Posters, apps, album covers.', careers: ['Graphic designer', 'Art director'] },
  { text: 'Theater', emoji: '🎭', category: 'Art', area: 'art', note: 'On stage, behind it or up in the lights. **Everybody** is needed.', careers: ['Actor', 'Stage manager'] },
  { text: 'Music Production', emoji: '🎧', category: 'Art', area: 'art', note: 'Turn a melody you hum into a song that others hum, too.', careers: ['Sound engineer', 'Composer'] },
  { text: 'Entrepreneurship', emoji: '🚀', category: 'Business', area: 'business', note: 'Have an idea, try it small, **learn**, try again.', careers: ['Startup founder', 'Product manager'] },
  { text: 'Accounting', emoji: '🧮', category: 'Business', area: 'business', note: 'Every company, band and bakery needs someone who understands the numbers.', careers: ['Accountant', 'Auditor'] },
  { text: 'Journalism', emoji: '📰', category: 'Communications', area: 'communications', note: 'Ask good questions. Then **ask one more**.', careers: ['Reporter', 'Podcast producer'] },
  { text: 'Computer Science', emoji: '💻', category: 'Computer Science', area: 'computerscience', note: 'Teach a machine to help people. Patience included.', careers: ['Software developer', 'Data scientist'] },
  { text: 'Cybersecurity', emoji: '🔐', category: 'Computer Science', area: 'computerscience', note: 'Think like a burglar, act like a **guardian**.', careers: ['Security analyst', 'Network engineer'] },
  { text: 'Elementary Education', emoji: '🍎', category: 'Education', area: 'education', note: 'You may be the reason why somebody loves to read.', careers: ['Elementary school teacher', 'Reading specialist'] },
  { text: 'Mechanical Engineering', emoji: '⚙️', category: 'Engineering', area: 'engineering', note: 'Take it apart. Put it back together **better**.', careers: ['Mechanical engineer', 'Robotics engineer'] },
  { text: 'Aerospace Engineering', emoji: '🛰️', category: 'Engineering', area: 'engineering', note: 'Planes, drones, satellites: everything that leaves the ground on purpose.', careers: ['Aerospace engineer', 'Test pilot'] },
  { text: 'Environmental Engineering', emoji: '💧', category: 'Engineering', area: 'engineering', note: 'Clean water sounds simple. Making it is an **art**.', careers: ['Water engineer', 'Climate consultant'] },
  { text: 'Nursing', emoji: '🩺', category: 'Health Sciences', area: 'health', note: 'Science, calm hands and a kind word at three in the morning.', careers: ['Registered nurse', 'Nurse practitioner'] },
  { text: 'Physical Therapy', emoji: '🏃', category: 'Health Sciences', area: 'health', note: 'Help people take their first steps. **Again.**', careers: ['Physical therapist', 'Athletic trainer'] },
  { text: 'Creative Writing', emoji: '✍️', category: 'Humanities', area: 'humanities', note: 'Worlds, jokes, poems. All you need is a pen and a first bad draft.', careers: ['Author', 'Game writer'] },
  { text: 'History', emoji: '🏺', category: 'Humanities', area: 'humanities', note: 'Find out how we got here, and who was **left out** of the story.', careers: ['Museum curator', 'Teacher'] },
  { text: 'Statistics', emoji: '📊', category: 'Mathematics', area: 'mathematics', note: 'Is it luck, or is it a pattern? You will be able to tell.', careers: ['Statistician', 'Sports analyst'] },
  { text: 'Marine Biology', emoji: '🐙', category: 'Natural Sciences', area: 'naturalsciences', note: 'An octopus has three hearts. You only need **one**, and a good pair of boots.', careers: ['Marine biologist', 'Aquarium keeper'] },
  { text: 'Astronomy', emoji: '🔭', category: 'Natural Sciences', area: 'naturalsciences', note: 'Homework that starts after sunset.', careers: ['Astronomer', 'Planetarium guide'] },
  { text: 'Psychology', emoji: '🧠', category: 'Social Sciences', area: 'socialsciences', note: 'Why do we do what we do? Start with **yourself**.', careers: ['Counselor', 'User researcher'] },
  { text: 'Political Science', emoji: '🗳️', category: 'Social Sciences', area: 'socialsciences', note: 'Rules are written by those who show up.', careers: ['Policy analyst', 'Campaign manager'] },
  { text: 'Urban Planning', emoji: '🏙️', category: 'Social Sciences', area: 'socialsciences', note: 'Where should the bus stop, the park and the bakery go? **You decide.**', careers: ['City planner', 'Traffic engineer'] },
];

// biome-ignore format: a row of the table stays on its line
export const experiences: ImageEntry[] = [
  { text: 'Study abroad for a semester', emoji: '🌍', category: 'Adventure', note: 'New city, new language, new favorite breakfast.' },
  { text: 'Cheer at big football games', emoji: '🏈', category: 'Athletics', note: 'Face paint is **optional** but strongly encouraged.' },
  { text: 'Join a dance team', emoji: '💃', category: 'Extracurriculars', note: 'Two left feet? Rehearsal is on Tuesdays.' },
  { text: 'Live close to the mountains', emoji: '🏔️', category: 'Surrounding Area', note: 'Hike before class, or instead of breakfast.' },
  { text: 'Walk to the beach after class', emoji: '🏖️', category: 'Surrounding Area', note: 'Reading assignments, but with **waves**.' },
  { text: 'Sing in a choir', emoji: '🎶', category: 'Extracurriculars', note: 'A hundred voices, and one of them is yours.' },
  { text: 'Have a snowy campus', emoji: '❄️', category: 'Surrounding Area', note: 'Hot chocolate becomes a **food group**.' },
  { text: 'Play on a club sports team', emoji: '⚽', category: 'Athletics', note: 'All the fun, fewer 6 a.m. practices.' },
  { text: 'Volunteer every week', emoji: '🤝', category: 'Social Life', note: 'Tutor, cook, plant, repair. The town will know your name.' },
  { text: 'Get a job on campus', emoji: '☕', category: 'Career Readiness', note: 'Earn money ten steps from your **lecture hall**.' },
  { text: 'Do research with a professor', emoji: '🔬', category: 'Career Readiness', note: 'Find out something that nobody on Earth knew yesterday.' },
  { text: 'Live in a themed dorm', emoji: '🏠', category: 'Campus Facilities', note: 'Music floor? Garden house? **French hall**, oui?' },
  { text: 'Start a band', emoji: '🎸', category: 'Extracurriculars', note: 'The name is the hardest part.' },
  { text: 'Ride a bike everywhere', emoji: '🚲', category: 'Surrounding Area', note: 'Parking is always free.' },
  { text: 'Eat really good campus food', emoji: '🍜', category: 'Campus Facilities', note: 'Yes, it exists. **Ask about noodle night.**' },
  { text: 'Join student government', emoji: '📣', category: 'Social Life', note: 'Longer library hours will not vote for themselves.' },
  { text: 'Study in a beautiful library', emoji: '📚', category: 'Campus Facilities', note: 'Tall windows, quiet corners, and one chair that is **the** chair.' },
  { text: 'Meet people from everywhere', emoji: '🫶', category: 'Diversity', note: 'Your next best friend may have grown up nine time zones away.' },
];

/**
 * A row for careerOf, which sends these fields on under other names and mostly unchanged. There is
 * no area here to switch the lesson on, because careerOf gives a lesson id to each career it is
 * handed.
 */
export type CareerEntry = {
  /**
   * Gives the key and the lesson id, as in career_software_developer and
   * lesson-software-developer. The lesson id doesn't say whether it belongs to a career or a
   * major, so the same text in both tables would point to one lesson. It is also what
   * careerSponsors is looked up by, letter for letter: renaming 'Electrician' here alone would
   * quietly drop its sponsor.
   */
  text: string;
  emoji: string;
  /**
   * Becomes the primary category. careerOf sets no list of categories, so buildPrompts fills in a
   * list with just this one.
   */
  category: string;
  /**
   * One task for each element, without a dash or a line break of its own: careerOf puts "- "
   * before each and joins them with line breaks, so that the three tasks of a row become a list of
   * three points.
   */
  does: string[];
  /**
   * Several certificates stand in one string with a semicolon between them, as in 'State
   * license;CPR certificate'. Nothing splits it on the way into the payload, so a semicolon can't
   * be part of a name, and a space after it would be passed on, too.
   */
  certificates: string;
  /**
   * Written like the certificates, with semicolons. The names are plain text and aren't looked up
   * in this table, so a related career needs no row of its own: 'Solar installer' has none.
   */
  related: string;
  /**
   * A score and not an amount of money; it is sent as wage_score. The rows use whole numbers from
   * 2 to 5, but the type would let any number through, so a new row has to keep to the scale by
   * itself.
   */
  wage: number;
  /**
   * Sent word for word as industry_growth, so these strings are part of the data's format and not
   * just names in the code. The union lets the compiler catch a misspelt one.
   */
  growth: 'high growth' | 'medium growth' | 'small growth' | 'no future change' | 'future decline';
  /**
   * Tells how the pay develops, apart from how the field grows, and the two needn't agree:
   * Registered Nurse has 'high growth' but 'standard', and Lawyer has 'medium growth' but 'high'.
   */
  wageGrowth: 'high' | 'standard' | 'low';
};

// biome-ignore format: a row of the table stays on its line
export const careers: CareerEntry[] = [
  { text: 'Software Developer', emoji: '👩‍💻', category: 'Technology', does: ['Turn ideas into apps', 'Find out why it broke', 'Work in a small team'], certificates: 'None required;Cloud certificate helps', related: 'Web designer;Data scientist', wage: 5, growth: 'high growth', wageGrowth: 'high' },
  { text: 'Registered Nurse', emoji: '🩺', category: 'Health', does: ['Care for patients', 'Explain what happens next', 'Keep everybody calm'], certificates: 'State nursing license', related: 'Paramedic;Physician assistant', wage: 4, growth: 'high growth', wageGrowth: 'standard' },
  { text: 'Elementary School Teacher', emoji: '🍎', category: 'Education', does: ['Plan lessons', 'Celebrate small steps', 'Talk with families'], certificates: 'State teaching license', related: 'School counselor;Reading specialist', wage: 2, growth: 'no future change', wageGrowth: 'low' },
  { text: 'Electrician', emoji: '💡', category: 'Trades', does: ['Read plans', 'Wire homes and hospitals', 'Keep people safe'], certificates: 'Journeyman license', related: 'Solar installer;Elevator mechanic', wage: 3, growth: 'medium growth', wageGrowth: 'standard' },
  { text: 'Veterinarian', emoji: '🐶', category: 'Health', does: ['Treat animals of every size', 'Comfort their people', 'Perform surgery'], certificates: 'Veterinary license', related: 'Zookeeper;Animal scientist', wage: 5, growth: 'high growth', wageGrowth: 'high' },
  { text: 'Graphic Designer', emoji: '🎨', category: 'Art & Design', does: ['Sketch ideas', 'Choose colors and type', 'Present to clients'], certificates: '', related: 'Illustrator;Art director', wage: 2, growth: 'small growth', wageGrowth: 'standard' },
  { text: 'Park Ranger', emoji: '🌲', category: 'Nature', does: ['Guide visitors', 'Protect wildlife', 'Watch the weather'], certificates: 'First aid certificate', related: 'Forester;Marine biologist', wage: 2, growth: 'no future change', wageGrowth: 'low' },
  { text: 'Chef', emoji: '👨‍🍳', category: 'Hospitality', does: ['Create menus', 'Lead a kitchen', 'Taste everything'], certificates: 'Food safety certificate', related: 'Baker;Restaurant owner', wage: 2, growth: 'medium growth', wageGrowth: 'standard' },
  { text: 'Civil Engineer', emoji: '🌉', category: 'Engineering', does: ['Design bridges and roads', 'Check that they hold', 'Visit building sites'], certificates: 'Professional engineer license', related: 'Architect;Surveyor', wage: 4, growth: 'medium growth', wageGrowth: 'standard' },
  { text: 'Journalist', emoji: '🎤', category: 'Media', does: ['Research stories', 'Interview people', 'Check every fact'], certificates: '', related: 'Editor;Podcast producer', wage: 2, growth: 'future decline', wageGrowth: 'low' },
  { text: 'Physical Therapist', emoji: '🏃', category: 'Health', does: ['Help people move again', 'Plan exercises', 'Cheer for progress'], certificates: 'State license;CPR certificate', related: 'Athletic trainer;Occupational therapist', wage: 4, growth: 'high growth', wageGrowth: 'standard' },
  { text: 'Wind Turbine Technician', emoji: '🌬️', category: 'Trades', does: ['Climb (a lot)', 'Repair and maintain turbines', 'Enjoy the view'], certificates: 'Safety at heights', related: 'Electrician;Solar installer', wage: 3, growth: 'high growth', wageGrowth: 'standard' },
  { text: 'Data Scientist', emoji: '📊', category: 'Technology', does: ['Find patterns', 'Build models', 'Explain them simply'], certificates: '', related: 'Statistician;Software developer', wage: 5, growth: 'high growth', wageGrowth: 'high' },
  { text: 'Social Worker', emoji: '🫶', category: 'Community', does: ['Listen first', 'Connect families with help', 'Speak up for people'], certificates: 'State license', related: 'Counselor;Community organizer', wage: 2, growth: 'medium growth', wageGrowth: 'standard' },
  { text: 'Lawyer', emoji: '⚖️', category: 'Law', does: ['Read closely', 'Argue well', 'Stand up for clients'], certificates: 'Bar exam', related: 'Judge;Policy analyst', wage: 5, growth: 'medium growth', wageGrowth: 'high' },
  { text: 'Airline Pilot', emoji: '✈️', category: 'Transportation', does: ['Plan the route', 'Fly safely', 'Wake up in new places'], certificates: 'Commercial pilot license', related: 'Drone operator;Air traffic controller', wage: 5, growth: 'medium growth', wageGrowth: 'high' },
];

/**
 * The two answers are separate elements, which buildPrompts gathers into a list with a rest
 * pattern; their order gives them the letters A and B. They have to differ, because the counts of
 * responses are stored by the answer's text. The punctuation of the question matters as well: one
 * that ends in a question mark gets the hint 'Go with your first thought!', while 'Pick your
 * campus' gets none.
 */
export const twoChoices: [question: string, category: string, first: string, second: string][] = [
  ['Where would you rather study?', 'Campus Facilities', 'Quiet library', 'Busy café'],
  ['Pick your campus', 'Surrounding Area', 'Big city lights', 'Stars at night'],
  ['How do you like your classes?', 'Academics', 'Small seminar', 'Big lecture'],
  ['Friday night plans?', 'Social Life', 'Game night with friends', 'Concert downtown'],
  ['Which weather can you live with?', 'Surrounding Area', 'Snow boots', 'Sunscreen'],
  ['What matters more to you?', 'Career Readiness', 'A job I love', 'A job that pays well'],
  ['How far from home?', 'Surrounding Area', 'Laundry distance', 'Plane distance'],
  ['Your first-year room', 'Campus Facilities', 'One roommate', 'A room of my own'],
  ['School spirit?', 'Athletics', 'Front row, face painted', 'I will watch the highlights'],
  ['How do you learn best?', 'Academics', 'Hands-on', 'By reading'],
  ['Choose a summer', 'Career Readiness', 'Internship', 'Summer camp job'],
  ['Choose a campus tradition', 'Social Life', 'Midnight pancakes', 'Sunrise hike'],
];

// biome-ignore format: a row of the table stays on its line
export const fourChoices: [question: string, category: string, options: [string, string, string, string]][] = [
  ['What would you join first?', 'Extracurriculars', ['A sports team', 'A music group', 'A volunteer club', 'A gaming club']],
  ['What makes a campus feel right?', 'Campus Facilities', ['Green spaces', 'Great food', 'Modern labs', 'Cozy dorms']],
  ['What is the hardest part of the college search?', 'Academics', ['Knowing what I want', 'The cost', 'The essays', 'Where to start']],
  ['Pick a superpower for finals week', 'Academics', ['Perfect memory', 'No need for sleep', 'Endless snacks', 'Stop time']],
  ['Who helps you decide?', 'Social Life', ['My family', 'My friends', 'A teacher', 'Mostly me']],
  ['How do you want to get around?', 'Surrounding Area', ['On foot', 'By bike', 'By bus or train', 'By car']],
  ['What should your first job give you?', 'Career Readiness', ['A good salary', 'Great people', 'Free time', 'A purpose']],
  ['Choose a class just for fun', 'Academics', ['Pottery', 'Astronomy', 'Improv theater', 'The history of cheese']],
  ['How big should your school be?', 'Campus Facilities', ['I know everyone', 'I know most people', 'New faces daily', 'A small city']],
  ['What would you bring to your dorm?', 'Social Life', ['Fairy lights', 'A coffee maker', 'A game console', 'Way too many plants']],
];

/**
 * The clip is the name of the video file without its ending, and with 'video_' before it also the
 * prompt's key, so it must be unique here. The note is shown as the hint. Order counts: the row at
 * index 1, now 'studio-hour', is the one that gets the first verified school as its sponsor, so a
 * row put in above it would hand the sponsor to another clip.
 */
export const videos: [text: string, category: string, clip: string, note: string][] = [
  ['A morning walk across campus', 'Campus Facilities', 'morning-walk', 'Would you like to wake up here?'],
  ['An hour in the design studio', 'Academics', 'studio-hour', 'Messy tables, good ideas.'],
  ['Campus lights after dark', 'Social Life', 'evening-lights', 'The walk home from the library.'],
  ['Game day in sixty seconds', 'Athletics', 'game-day', 'Loud, proud and a little sunburned.'],
];

/** Pairs for a memory game that doesn't need any schools. */
export const wordPairs: [word: string, meaning: string, color: string][] = [
  ['FAFSA', 'Form for financial aid', '#503EF1'],
  ['Major', 'What you study most', '#F97316'],
  ['Transcript', 'List of your grades', '#17B26A'],
  ['Syllabus', 'Plan of a class', '#BE185D'],
];
