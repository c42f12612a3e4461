/**
 * Supplies the made-up schools and the coordinates of the states they lie in. Schools are written
 * as positional rows to keep the table readable, and one `map` turns them into named objects when
 * the module loads. Control and the two colors change shape on the way; the other values pass
 * through as they are. `stateCenters` is a separate lookup by state code, which `providers.ts`
 * uses for training providers as well.
 */
export type Setting = 'small' | 'subrb' | 'urban' | 'rural';
/**
 * Set by hand in each row and not derived from the name: Quillhaven College of Art and Design is
 * 'art', not 'college', and Oakenshaw Polytechnic is 'technical'.
 */
type SchoolKind = 'university' | 'college' | 'technical' | 'art' | 'music';

/**
 * The named form of a row, without its number. `schoolTable` adds `inunId` to this type, so code
 * that needs the number has to take its type from the table and not from here.
 */
export type SchoolEntry = {
  /**
   * More than a label: `buildRequirement` creates its `Random` from the entry's name. Correcting a
   * spelling here can therefore change the drawn deadlines, fees and essays of that school.
   */
  name: string;
  /**
   * Written into essay prompts, as in 'why Dunmarrow Tech?', so it has to work in the middle of a
   * sentence.
   */
  short: string;
  /**
   * Often the same word as the short name, but not a copy of it: Mistral Coast lies in Mistral
   * Bay, and Velmont Ridge in Velmont.
   */
  city: string;
  /**
   * Two capital letters, matching a key of `stateCenters`. That table lists 45 states, without AK,
   * MS, NV, SD and WY, so a school in one of these needs a new center as well. The type is a plain
   * string, and the compiler will not notice a missing one.
   */
  state: string;
  setting: Setting;
  kind: SchoolKind;
  /**
   * Works together with `acceptance` in `buildRequirement`: a selective private school gets early
   * decision, a selective public one does not, and public schools that are not selective use the
   * second portal.
   */
  isPublic: boolean;
  students: number;
  /**
   * A fraction from 0 to 1, not a percentage. `requirements.ts` compares it strictly: below 0.4 is
   * selective, above 0.85 is rolling, above 0.8 makes the essay optional. Goldenreach at exactly
   * 0.85 thus keeps fixed deadlines, and Pebblestrand at 0.8 still asks for its essay. A 42 typed
   * for 0.42 would turn a school into a rolling one.
   */
  acceptance: number;
  mascot: string;
  /**
   * Taken from two neighboring cells of the row. Both are plain strings, so swapped colors compile
   * and only show on screen.
   */
  colors: [primary: string, secondary: string];
  /**
   * Holds one mark at most, so a school cannot be a partner and a women's college at once. Where a
   * row ends early the key still exists, with the value undefined; test the value, not whether the
   * key is there.
   */
  note?: 'hbcu' | 'hsi' | 'women' | 'men' | 'faith' | 'partner';
};

/**
 * The position alone gives a cell its meaning; the labels are only for reading. The compiler
 * catches a word in place of a number, but not two cells of the same type in the wrong order, such
 * as name and short name or students and acceptance. Public or private is spelled out here because
 * a bare true or false would say little in a long row. Only the note may be left off, and so it
 * has to come last.
 */
type Line = [
  inunId: number,
  name: string,
  short: string,
  city: string,
  state: string,
  setting: Setting,
  kind: SchoolKind,
  control: 'public' | 'private',
  students: number,
  acceptance: number,
  mascot: string,
  primary: string,
  secondary: string,
  note?: SchoolEntry['note'],
];

// Every name, town and mascot is made up; only the states are real. Partners offer quizzes, fast tracks and sponsored
// prompts, so their rows reach every student.
// biome-ignore format: a row of the table stays on its line
const lines: Line[] = [
  [6573, 'Alderfen University', 'Alderfen', 'Alderfen', 'ME', 'small', 'university', 'private', 3400, 0.42, 'River Otters', '#14532D', '#F2B84B', 'partner'],
  [6574, 'Bramblewick College', 'Bramblewick', 'Bramblewick', 'VT', 'rural', 'college', 'private', 1650, 0.58, 'Hedgehogs', '#7C2D12', '#FCD9B6', 'partner'],
  [6575, 'Cindermoor State University', 'Cindermoor State', 'Cindermoor', 'PA', 'subrb', 'university', 'public', 18200, 0.76, 'Foxhounds', '#9A3412', '#1F2937'],
  [6576, 'Dunmarrow Institute of Technology', 'Dunmarrow Tech', 'Dunmarrow', 'MA', 'urban', 'technical', 'private', 4600, 0.11, 'Gearbirds', '#1E3A8A', '#F97316', 'partner'],
  [6577, 'Elderquay University', 'Elderquay', 'Elderquay', 'RI', 'urban', 'university', 'private', 6900, 0.19, 'Lantern Herons', '#0F766E', '#FDE68A'],
  [6578, 'Fernhollow College', 'Fernhollow', 'Fernhollow', 'NH', 'rural', 'college', 'private', 2100, 0.35, 'Moose', '#166534', '#FFFFFF'],
  [6579, 'Glasswater University', 'Glasswater', 'Glasswater', 'MI', 'small', 'university', 'public', 21400, 0.71, 'Sturgeons', '#075985', '#FBBF24', 'partner'],
  [6580, 'University of Hartlemere', 'Hartlemere', 'Hartlemere', 'NY', 'urban', 'university', 'private', 15800, 0.14, 'White Stags', '#4C1D95', '#E9D5FF'],
  [6581, 'Ivorcombe College', 'Ivorcombe', 'Ivorcombe', 'CT', 'subrb', 'college', 'private', 1900, 0.28, 'Barn Owls', '#312E81', '#F5F5F4'],
  [6582, 'Juniper Reach State University', 'Juniper Reach', 'Juniper Reach', 'WA', 'subrb', 'university', 'public', 16800, 0.82, 'Orcas', '#065F46', '#A7F3D0'],
  [6583, 'Kestrel Valley University', 'Kestrel Valley', 'Kestrel Valley', 'OR', 'small', 'university', 'public', 12500, 0.84, 'Kestrels', '#B45309', '#1C1917'],
  [6584, 'Larkenfield College', 'Larkenfield', 'Larkenfield', 'MN', 'small', 'college', 'private', 2050, 0.31, 'Larks', '#1D4ED8', '#FACC15'],
  [6585, 'Marlowmere University', 'Marlowmere', 'Marlowmere', 'VA', 'subrb', 'university', 'private', 7300, 0.24, 'Riverhawks', '#7F1D1D', '#D6D3D1'],
  [6586, 'Nettlebrook College', 'Nettlebrook', 'Nettlebrook', 'IN', 'small', 'college', 'private', 1400, 0.67, 'Badgerlings', '#3F6212', '#FEF08A'],
  [6587, 'Oakenshaw Polytechnic', 'Oakenshaw Poly', 'Oakenshaw', 'CA', 'subrb', 'technical', 'public', 19600, 0.33, 'Condors', '#14532D', '#FBBF24'],
  [6588, 'Pinewarren State University', 'Pinewarren State', 'Pinewarren', 'GA', 'subrb', 'university', 'public', 24100, 0.69, 'Copperheads', '#9F1239', '#111827'],
  [6589, 'Quillhaven College of Art and Design', 'Quillhaven', 'Quillhaven', 'OR', 'urban', 'art', 'private', 1250, 0.63, 'Inkwells', '#BE185D', '#FDF2F8', 'partner'],
  [6590, 'Rookhaven University', 'Rookhaven', 'Rookhaven', 'IL', 'urban', 'university', 'private', 11200, 0.09, 'Rooks', '#1F2937', '#A78BFA'],
  [6591, 'Saltmarsh Bay University', 'Saltmarsh Bay', 'Saltmarsh Bay', 'SC', 'small', 'university', 'public', 9800, 0.78, 'Pelicans', '#0E7490', '#FED7AA'],
  [6592, 'Thistledown College', 'Thistledown', 'Thistledown', 'WI', 'small', 'college', 'private', 1700, 0.72, 'Bumblebees', '#6D28D9', '#FDE047'],
  [6593, 'Umberfield State University', 'Umberfield State', 'Umberfield', 'OH', 'small', 'university', 'public', 20300, 0.81, 'Thunderbuck', '#78350F', '#FEF3C7'],
  [6594, 'Velmont Ridge University', 'Velmont Ridge', 'Velmont', 'CO', 'urban', 'university', 'public', 23800, 0.74, 'Bighorns', '#334155', '#FB923C', 'partner'],
  [6595, 'Windermoor College', 'Windermoor', 'Windermoor', 'NC', 'small', 'college', 'private', 1980, 0.26, 'Wild Geese', '#831843', '#E5E7EB'],
  [6596, 'Yarrowdale University', 'Yarrowdale', 'Yarrowdale', 'TN', 'urban', 'university', 'private', 7100, 0.12, 'Night Herons', '#111827', '#EAB308'],
  [6597, 'Zephyr Plains State University', 'Zephyr Plains', 'Zephyr', 'KS', 'small', 'university', 'public', 17400, 0.91, 'Windriders', '#5B21B6', '#C4B5FD'],
  [6598, 'Amberlyn University', 'Amberlyn', 'Amberlyn', 'TX', 'urban', 'university', 'private', 8900, 0.47, 'Fireflies', '#B91C1C', '#1E3A8A'],
  [6599, 'Birchlock College', 'Birchlock', 'Birchlock', 'MA', 'rural', 'college', 'private', 2150, 0.08, 'Purple Martins', '#581C87', '#FFFFFF'],
  [6600, 'Copperwell State University', 'Copperwell State', 'Copperwell', 'AZ', 'urban', 'university', 'public', 31200, 0.88, 'Roadrunners', '#9A3412', '#FCD34D'],
  [6601, 'Driftmoor University', 'Driftmoor', 'Driftmoor', 'FL', 'subrb', 'university', 'public', 27600, 0.52, 'Manatees', '#0369A1', '#FDBA74'],
  [6602, 'Emberlake College', 'Emberlake', 'Emberlake', 'MN', 'small', 'college', 'private', 2900, 0.54, 'Loons', '#C2410C', '#1F2937'],
  [6603, 'Foxglen University', 'Foxglen', 'Foxglen', 'MO', 'urban', 'university', 'private', 7600, 0.17, 'Red Foxes', '#991B1B', '#14532D'],
  [6604, "Greywillow Women's College", 'Greywillow', 'Greywillow', 'PA', 'subrb', 'college', 'private', 1350, 0.39, 'Swans', '#475569', '#F9A8D4', 'women'],
  [6605, 'Hollowbrook University', 'Hollowbrook', 'Hollowbrook', 'AL', 'small', 'university', 'private', 3100, 0.49, 'Golden Rams', '#7F1D1D', '#FBBF24', 'hbcu'],
  [6606, 'Indigo Mesa University', 'Indigo Mesa', 'Indigo Mesa', 'NM', 'urban', 'university', 'public', 15100, 0.93, 'Blue Coyotes', '#3730A3', '#FB923C', 'hsi'],
  [6607, 'Jasperton Institute of Technology', 'Jasperton Tech', 'Jasperton', 'GA', 'urban', 'technical', 'public', 16900, 0.16, 'Hornbills', '#854D0E', '#1E3A8A'],
  [6608, 'Kindlewood Conservatory of Music', 'Kindlewood', 'Kindlewood', 'OH', 'small', 'music', 'private', 620, 0.27, 'Nightingales', '#701A75', '#FDE68A'],
  [6609, 'Lanternhill College', 'Lanternhill', 'Lanternhill', 'NY', 'rural', 'college', 'private', 2450, 0.29, 'Glowworms', '#A16207', '#1F2937'],
  [6610, 'Mistral Coast University', 'Mistral Coast', 'Mistral Bay', 'CA', 'subrb', 'university', 'public', 26300, 0.29, 'Sea Lions', '#1E40AF', '#FDE047'],
  [6611, 'Northwynd State University', 'Northwynd State', 'Northwynd', 'ND', 'small', 'university', 'public', 10700, 0.94, 'Snow Bison', '#166534', '#FDE047'],
  [6612, 'Orchardmoor College', 'Orchardmoor', 'Orchardmoor', 'MI', 'small', 'college', 'private', 1500, 0.75, 'Hornets', '#B45309', '#111827', 'faith'],
  [6613, 'Pebblestrand University', 'Pebblestrand', 'Pebblestrand', 'NJ', 'subrb', 'university', 'public', 13900, 0.8, 'Sandpipers', '#0C4A6E', '#E7E5E4'],
  [6614, 'Quarrystone University', 'Quarrystone', 'Quarrystone', 'IN', 'urban', 'university', 'private', 8700, 0.13, 'Gargoyles', '#1E3A8A', '#CA8A04', 'faith'],
  [6615, 'Ravenmoor University', 'Ravenmoor', 'Ravenmoor', 'LA', 'urban', 'university', 'private', 3300, 0.61, 'Gold Ravens', '#065F46', '#FBBF24', 'hbcu'],
  [6616, 'Silverbeck College', 'Silverbeck', 'Silverbeck', 'ID', 'rural', 'college', 'private', 1150, 0.86, 'Timberjacks', '#4B5563', '#2DD4BF'],
  [6617, 'Tidewell University', 'Tidewell', 'Tidewell', 'MD', 'urban', 'university', 'public', 8200, 0.68, 'Bay Herons', '#1D4ED8', '#F97316', 'hbcu'],
  [6618, 'Ulfenby State University', 'Ulfenby State', 'Ulfenby', 'NE', 'urban', 'university', 'public', 19500, 0.79, 'Cranes', '#B91C1C', '#F5F5F4'],
  [6619, 'Vinterhaven College', 'Vinterhaven', 'Vinterhaven', 'UT', 'small', 'college', 'private', 2600, 0.83, 'Snow Hares', '#0E7490', '#F1F5F9'],
  [6620, 'Wrenfield University', 'Wrenfield', 'Wrenfield', 'KY', 'subrb', 'university', 'public', 16400, 0.89, 'Wrens', '#1E40AF', '#E2E8F0'],
  [6621, 'Yewbridge College', 'Yewbridge', 'Yewbridge', 'CT', 'small', 'college', 'private', 2250, 0.21, 'Longbows', '#14532D', '#FDE68A'],
  [6622, 'Zinnia Park University', 'Zinnia Park', 'Zinnia Park', 'FL', 'urban', 'university', 'public', 33800, 0.64, 'Sunbears', '#C2410C', '#312E81', 'hsi'],
  [6623, 'Ashlorne State University', 'Ashlorne State', 'Ashlorne', 'AR', 'small', 'university', 'public', 13200, 0.87, 'Razorwings', '#9F1239', '#F5F5F4'],
  [6624, 'Bellowmere College', 'Bellowmere', 'Bellowmere', 'ME', 'small', 'college', 'private', 1820, 0.1, 'Puffins', '#111827', '#FFFFFF'],
  [6625, 'Cloudbarrow University', 'Cloudbarrow', 'Cloudbarrow', 'MT', 'small', 'university', 'public', 11900, 0.92, 'Sky Elk', '#1E3A8A', '#93C5FD'],
  [6626, 'Dapplewood College', 'Dapplewood', 'Dapplewood', 'IA', 'small', 'college', 'private', 1600, 0.22, 'Dapple Grays', '#7F1D1D', '#D4D4D8'],
  [6627, 'Evenmere University', 'Evenmere', 'Evenmere', 'DE', 'subrb', 'university', 'public', 18700, 0.73, 'Blue Crabs', '#1D4ED8', '#FACC15'],
  [6628, 'Flintharrow State University', 'Flintharrow State', 'Flintharrow', 'OK', 'small', 'university', 'public', 20900, 0.77, 'Prairie Hawks', '#C2410C', '#111827'],
  [6629, 'Goldenreach University', 'Goldenreach', 'Goldenreach', 'CA', 'urban', 'university', 'public', 28900, 0.85, 'Golden Otters', '#854D0E', '#FEF3C7', 'hsi'],
  [6630, 'Hazelmarch College', 'Hazelmarch', 'Hazelmarch', 'WV', 'rural', 'college', 'private', 1050, 0.88, 'Mountain Hares', '#3F6212', '#FED7AA', 'partner'],
  [6631, 'Ironbarrow Institute', 'Ironbarrow', 'Ironbarrow', 'TX', 'urban', 'technical', 'private', 4200, 0.15, 'Iron Owls', '#1F2937', '#60A5FA', 'men'],
  [6632, 'Lumenport University', 'Lumenport', 'Lumenport', 'HI', 'urban', 'university', 'public', 12700, 0.7, 'Honeycreepers', '#047857', '#FDE68A'],
];

/**
 * The names in the parameter list are bound by position and must follow the order of `Line`
 * exactly; a new column has to be added in both, and in the result. For 6576, 'private' becomes
 * `isPublic: false`, and the last two color cells become one pair. Numbers run from 6573 to 6632
 * without gaps or repeats. Keep it so: `requirements.ts` subtracts the first number from the
 * others to spread its exceptions, so 6580 gets index 7, and essay ids are built from them too.
 */
export const schoolTable: (SchoolEntry & { inunId: number })[] = lines.map(
  ([
    inunId,
    name,
    short,
    city,
    state,
    setting,
    kind,
    control,
    students,
    acceptance,
    mascot,
    primary,
    secondary,
    note,
  ]) => ({
    inunId,
    name,
    short,
    city,
    state,
    setting,
    kind,
    isPublic: control === 'public',
    students,
    acceptance,
    mascot,
    colors: [primary, secondary],
    note,
  }),
);

/** About the middle of each state, for weather and maps. */
// biome-ignore format: a table of numbers
export const stateCenters: Record<string, [latitude: number, longitude: number]> = {
  AL: [32.8, -86.8], AR: [34.8, -92.3], AZ: [33.5, -112], CA: [36.9, -120.6], CO: [39.6, -104.9], CT: [41.6, -72.7],
  DE: [39.2, -75.6], FL: [28.3, -81.6], GA: [33.2, -83.9], HI: [21.3, -157.8], IA: [41.9, -93.4], ID: [44.1, -114.9],
  IL: [40.9, -88.4], IN: [40.2, -86.2], KS: [38.6, -97.7], KY: [37.7, -85.2], LA: [30.8, -91.8], MA: [42.3, -71.8],
  MD: [39.2, -76.8], ME: [44.4, -69.7], MI: [43.1, -85], MN: [45.3, -94.2], MO: [38.5, -92.4], MT: [46.6, -110.9],
  NC: [35.7, -79.6], ND: [47.2, -99.5], NE: [41.1, -98.8], NH: [43.4, -71.6], NJ: [40.2, -74.5], NM: [35, -106.4],
  NY: [42.6, -75.6], OH: [40.2, -82.7], OK: [35.5, -97.4], OR: [44.4, -122.6], PA: [40.6, -77.3], RI: [41.7, -71.5],
  SC: [33.6, -80.6], TN: [35.9, -86.5], TX: [31.2, -97.8], UT: [40.3, -111.7], VA: [37.7, -78.2], VT: [44.1, -72.7],
  WA: [47.3, -121.7], WI: [44, -89.6], WV: [38.7, -80.7],
};
