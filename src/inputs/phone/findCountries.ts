import { type Country, type CountryCode, getCachedCountries } from './countries';

const PREFERRED: CountryCode[] = ['US', 'CA', 'MX'];

/** What people call a country besides its name. */
const OTHER_NAMES: Partial<Record<CountryCode, string>> = {
  US: 'USA America',
  GB: 'UK Great Britain England Scotland Wales',
  AE: 'UAE Dubai',
  NL: 'Holland',
  CI: 'Ivory Coast',
};

const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/**
 * The countries whose name has words that begin like those of the term, or whose calling code begins with it. Without
 * a term all of them, the most frequent ones and the current one first.
 */
export function findCountries(term: string, current?: CountryCode): readonly Country[] {
  const countries = getCachedCountries();
  const words = simplify(term).split(/\s+/).filter(Boolean);
  if (words.length === 0) {
    const first = new Set(current ? [...PREFERRED, current] : PREFERRED);
    return [
      ...[...first].flatMap((code) => countries.find(({ cca2 }) => cca2 === code) ?? []),
      ...countries.filter(({ cca2 }) => !first.has(cca2)),
    ];
  }

  const code = term.replace(/[\s+]/g, '');
  return countries.filter(({ cca2, name, callingCode }) => {
    const names = simplify(`${name} ${OTHER_NAMES[cca2] ?? ''}`).split(/[\s().,&’'-]+/);
    return callingCode.startsWith(code) || words.every((word) => names.some((part) => part.startsWith(word)));
  });
}
