/*
 * Expands the compact provider table into the nested payloads of the demo. Each entry is handled
 * on its own: its kind supplies the shared values, its state the coordinates, and its short name
 * the links. Choices that the table leaves open, such as a street or a duration, are drawn from a
 * `Random` made for that entry, so no generator is carried from one provider to the next.
 */
import { icon, picture, pictureFile, videoFile, website } from './media.ts';
import { type ProviderEntry, providerKinds, providerTable } from './providerTable.ts';
import { Random } from './Random.ts';
import { stateCenters } from './schoolTable.ts';

/**
 * Derived from the object that `buildProvider` returns, so adding or renaming a field there
 * changes this type for all who import it.
 */
export type ProviderPayload = ReturnType<typeof buildProvider>;

/**
 * `map` passes the position as the second argument, and ids are built from it. Inserting a
 * provider in the middle renumbers all that follow.
 */
export const buildProviders = (): ProviderPayload[] => providerTable.map(buildProvider);

function buildProvider(entry: ProviderEntry, index: number) {
  // All draws of a provider use this one object, in the order in which the result below is
  // written: street number and name, video, then duration and focus per program. Without a city
  // the two street draws do not happen.
  const random = new Random(entry.id);
  const kind = providerKinds[entry.kind];
  const site = website(entry.short);
  const cover = pictureFile(picture(entry.emoji, ...entry.colors));
  const [city, state] = typeof entry.place === 'string' ? [] : entry.place;
  // For 'Online' both city and state are undefined, so the lookup ends at 0, 0. Those zeros are
  // not shown, because the address below is built only when there is a city.
  const [latitude, longitude] = stateCenters[state ?? ''] ?? [0, 0];

  // Ids come in blocks of ten per provider: at index 2, media get 21 to 23 and programs start at
  // 21 as well. They are unique among media or among programs, not across both.
  return {
    provider_id: entry.id,
    id: index + 1,
    name: entry.name,
    novari_short_name: entry.short,
    institution_type: kind.type,
    location: {
      type: typeof entry.place === 'string' ? entry.place : 'In person',
      physical_location: city
        ? {
            address: `${random.between(10, 980)} ${random.pick(['Maple', 'Harbor', 'Mill', 'Station'])} Street`,
            city,
            state,
            latitude: String(latitude),
            longitude: String(longitude),
          }
        : undefined,
    },
    application_url: `${site}/apply`,
    description: entry.description,
    alumni_description: entry.alumni,
    logo: { url: icon(entry.emoji) },
    brand_identity: { PRIMARY_HEX_CODE: entry.colors[0], SECONDARY_HEX_CODE: entry.colors[1] },
    socials: [
      { name: 'web', url: site },
      { name: 'instagram', url: `${site}/instagram` },
      { name: 'youtube', url: `${site}/youtube` },
    ],
    resource_links: [
      { url: `${site}/visit`, header: 'Say hello', link_text: 'Join a 20-minute call with current students.' },
      { url: `${site}/checklist`, header: 'Application checklist', link_text: 'Everything you need, on one page.' },
      { url: `${site}/aid`, header: 'Paying for it', link_text: 'Scholarships, wages and payment plans explained.' },
    ],
    media_gallery: {
      media: [
        { id: index * 10 + 1, title: 'Meet the team', sub_title: entry.short, featured: true, media_file: cover },
        {
          id: index * 10 + 2,
          title: 'A day with us',
          sub_title: 'From breakfast to lights out',
          featured: true,
          media_file: videoFile(random.pick(['morning-walk', 'studio-hour', 'evening-lights'])),
        },
        {
          id: index * 10 + 3,
          name: entry.short,
          title: 'Three things to know',
          category: 'Story',
          featured: true,
          __component: 'featured-content.featured-content',
          cta: { display_text: 'Visit the website', url: site },
          slides: entry.programs.map(([name, description]) => ({ subtitle: `${name}: ${description}`, media: cover })),
        },
      ],
    },
    programs: entry.programs.map(([name, description, tuition], number) => ({
      id: index * 10 + number + 1,
      name,
      description: `${description} You join a small group, and somebody who has done it before is always close by.`,
      images: [pictureFile(picture(entry.emoji, entry.colors[number % 2] ?? entry.colors[0], '#503EF1'))],
      location: city ? { city, state } : undefined,
      types: [kind.type],
      terms: kind.terms,
      duration: random.pick(kind.duration),
      program_focus: random.some(kind.focus, 2),
      housing_offered: kind.housing,
      payment_options: kind.payment,
      finance_options: kind.finance,
      // an apprentice is paid, which shows as a price of its own
      program_cost: { paid: tuition > 0 || entry.kind === 'trade', tuition },
      application_url: `${site}/apply/${number + 1}`,
    })),
  };
}
