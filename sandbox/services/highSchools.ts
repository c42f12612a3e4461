import { Random } from '../demo/Random.ts';

type HighSchool = { id: number; full_name: string; city: string; state: string; ceeb: string };

const towns = [
  'Elm Fork',
  'Cedar Hollow',
  'North Bend',
  'Willow Creek',
  'Stonebridge',
  'Maple Grove',
  'Clearwater',
  'Red Barn',
  'Lakeview',
  'Foxtail',
  'Sunny Flat',
  'Three Oaks',
];
const kinds = ['High School', 'Central High School', 'Academy', 'Early College High School', 'Technical High School'];
/** The first digit of a ZIP code tells the part of the country. */
const states = ['NJ', 'NY', 'VA', 'GA', 'IN', 'MN', 'IL', 'TX', 'CO', 'CA'];

const directory: HighSchool[] = towns.flatMap((town, index) => {
  const random = new Random(town);
  return states.flatMap((state, zone) =>
    random.some(kinds, 2).map((kind, number) => {
      const id = index * 20 + zone * 2 + number + 12;
      // the real directory writes in capitals too
      const [full_name, city] = [`${town} ${kind}`.toUpperCase(), town.toUpperCase()];
      return { id, full_name, city, state, ceeb: String(150000 + id) };
    }),
  );
});
directory.push({ id: 11, full_name: "ST. MARY'S HIGH", city: 'ELM FORK', state: 'IN', ceeb: '150011' });

/** High schools whose name or town holds the words, those close to the ZIP code first. */
export function findHighSchools(term: string, zip: string): HighSchool[] {
  const words = term.toLowerCase().split(/\W+/).filter(Boolean);
  const near = states[Number(zip[0])];
  return directory
    .filter(({ full_name }) => words.every((word) => full_name.toLowerCase().includes(word)))
    .sort((one, other) => Number(other.state === near) - Number(one.state === near))
    .slice(0, 20);
}
