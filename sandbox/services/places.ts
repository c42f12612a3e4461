/*
 * Finds made-up addresses for a typed term and later gives the details of a chosen one, with no
 * list kept in between. The search packs the whole address into its id, and the lookup unpacks it,
 * so both depend on the same "street, city, state" layout.
 */
import { Random } from '../demo/Random.ts';
import { schoolTable, stateCenters } from '../demo/schoolTable.ts';

const streets = [
  'Main Street',
  'Oak Avenue',
  'Maple Street',
  'Mill Road',
  'Harbor Lane',
  'Station Avenue',
  'Orchard Way',
  'Lantern Court',
  'Willow Drive',
];

type Place = { place_id: string; description: string; city: string; state: string };

/** Made-up addresses in the towns of the demo data that hold every word of the term. */
export function findPlaces(term: string): Place[] {
  // One to five digits in front are kept as the house number: "12 oak" gives "12" and the word
  // "oak". Six digits fail the word boundary, so a number is drawn instead, though they are still
  // cut from the words.
  const number = /^\s*(\d{1,5})\b/.exec(term)?.[1];
  const words = term
    .toLowerCase()
    .replace(/^\s*\d+/, '')
    .split(/\W+/)
    .filter(Boolean);
  return schoolTable
    .flatMap(({ city, state }) => streets.map((street) => ({ street, city, state })))
    .filter(({ street, city, state }) => {
      const text = `${street} ${city} ${state}`.toLowerCase();
      // A word need only begin some word of the address, so "ma" finds "Main Street" and "Maple
      // Street". With no words left, every address passes and the first five are returned.
      return words.every((word) => text.split(/\W+/).some((part) => part.startsWith(word)));
    })
    .slice(0, 5)
    .map(({ street, city, state }) => {
      const house = number ?? String(new Random(street + city).between(1, 240));
      const description = `${house} ${street}, ${city}, ${state}, USA`;
      return { place_id: Buffer.from(description).toString('base64url'), description, city, state };
    });
}

/** Null for an id that was never given out. */
export function placeDetails(placeId: string) {
  // Decoding doesn't throw on a malformed id; the text it yields must still split into a street, a
  // city and a known state. The fourth piece, "USA", is ignored.
  const description = Buffer.from(placeId, 'base64url').toString();
  const [street, city, state = ''] = description.split(', ');
  const center = stateCenters[state];
  if (!center || !street || !city) return null;
  const random = new Random(description);
  return {
    place_id: placeId,
    formatted_address: description,
    geometry: { location: { lat: center[0] + random.share(-0.5, 0.5), lng: center[1] + random.share(-0.5, 0.5) } },
    address_components: [
      { long_name: city, short_name: city, types: ['locality', 'political'] },
      { long_name: state, short_name: state, types: ['administrative_area_level_1', 'political'] },
    ],
  };
}
