import { picture, pictureFile, videoFile, website } from './media.ts';

// Providers that a page has to cope with. Found by search; the "odd-" keeps them out of every lot.

/** Only what a record must have. */
const bare = {
  provider_id: 'odd-bare',
  id: 901,
  name: 'Plainfield Start',
  novari_short_name: 'Plainfield',
  institution_type: 'Gap year',
  programs: [{ id: 9011, name: 'One Program', description: '', application_url: '' }],
  media_gallery: { media: [] },
};

const site = website('Marine Academy');
const cover = pictureFile(picture('📣', '#BE185D', '#FDE68A'));
const networks = ['web', 'instagram', 'tiktok', 'youtube', 'x', 'facebook', 'linkedin', 'bluesky', 'Instagram'];

/** Says all there is to say: a name of 45 letters, eight networks, and one in capitals, which the app doesn't know. */
const chatty = {
  provider_id: 'odd-chatty',
  id: 902,
  name: 'International Academy for Marine Conservation',
  novari_short_name: 'Marine Academy',
  institution_type: 'Gap year',
  location: { type: 'In person', physical_location: { address: '1 Pier Road', city: 'Pebblestrand', state: 'NJ' } },
  application_url: `${site}/apply`,
  description: 'We count fish, and we talk about it.',
  alumni_description: 'Our alumni talk about it, too.',
  socials: networks.map((name) => ({ name, url: `${site}/${name}` })),
  media_gallery: {
    media: [1, 2, 3, 4, 5].map((number) => ({
      id: 9020 + number,
      title: `Highlight ${number}`,
      sub_title: null,
      featured: true,
      media_file: number === 2 ? null : number === 4 ? videoFile('evening-lights') : cover,
    })),
  },
  programs: [
    {
      id: 9021,
      name: 'Two Years at Sea',
      description: 'Long, wet and wonderful.',
      images: [cover],
      location: { city: 'Pebblestrand', state: 'NJ' },
      types: ['Gap year'],
      duration: '2 years',
      terms: ['2 years', 'Fall'],
      program_cost: { paid: true, tuition: 14800 },
      application_url: `${site}/apply/1`,
    },
  ],
};

export const oddProviderRows = [bare, chatty].map((payload) => ({
  id: payload.provider_id,
  provider_id: payload.provider_id,
  payload,
}));
