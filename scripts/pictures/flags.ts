/**
 * Makes the small round flags of the country picker, and the list of countries that have a calling code.
 *
 *   npx node scripts/pictures/flags.ts
 */
import { copyFileSync, mkdirSync, writeFileSync } from 'node:fs';
import { getCountries } from 'libphonenumber-js/min';
import { root, sharp } from './drawing.ts';

/** Shown 22 points wide, and a phone has about three pixels to a point. */
const SIZE = 66;

const source = `${root}node_modules/circle-flags`;
const target = `${root}src/inputs/phone/flags`;
mkdirSync(target, { recursive: true });

const englishNames = new Intl.DisplayNames('en', { type: 'region' });
const countries = getCountries()
  .map((code) => ({ code, name: englishNames.of(code) ?? code }))
  .sort((a, b) => a.name.localeCompare(b.name, 'en'));

for (const { code } of countries) {
  const flag = code.toLowerCase();
  await sharp(`${source}/flags/${flag}.svg`)
    .resize(SIZE)
    .webp({ quality: 80, alphaQuality: 80, effort: 6 })
    .toFile(`${target}/${flag}.webp`);
}
copyFileSync(`${source}/LICENSE.md`, `${target}/LICENSE.md`);

const names = countries.map(({ code, name }) => `  ${code}: ${JSON.stringify(name)},`);
writeFileSync(
  `${root}src/inputs/phone/countryNames.ts`,
  `// Written by scripts/pictures/flags.ts
/** The countries that have a calling code, by their English names. */
export const countryNames = {\n${names.join('\n')}\n};\n`,
);
const pictures = countries.map(({ code }) => `  ${code}: require('./flags/${code.toLowerCase()}.webp'),`);
writeFileSync(
  `${root}src/inputs/phone/flagPictures.ts`,
  `// Written by scripts/pictures/flags.ts
import type { CountryCode } from './countries';

export const flagPictures: Record<CountryCode, number> = {\n${pictures.join('\n')}\n};\n`,
);
