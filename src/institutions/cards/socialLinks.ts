import { type Icon, IconIndex } from '@/design/assets/IconIndex';

type Link = { name: string; url: string };
type Network = { label: string; Icon: Icon };

/** In the order in which they are shown. */
const networks: Record<string, Network> = {
  web: { label: 'Website', Icon: IconIndex.v2.CodeBrowser },
  instagram: { label: 'Instagram', Icon: IconIndex.v2.Instagram },
  tiktok: { label: 'TikTok', Icon: IconIndex.TikTok },
  youtube: { label: 'YouTube', Icon: IconIndex.v2.YoutubeMusic },
  x: { label: 'X', Icon: IconIndex.Twitter },
  facebook: { label: 'Facebook', Icon: IconIndex.v2.Facebook },
  linkedin: { label: 'LinkedIn', Icon: IconIndex.Linkedin },
  bluesky: { label: 'Bluesky', Icon: IconIndex.Bluesky },
};
const order = Object.keys(networks);

const MOST = 6;

/** The links that the app knows a sign for, the most useful ones first. */
export function chooseSocialLinks(socials: readonly Link[] | null | undefined): (Link & Network)[] {
  return (socials ?? [])
    .filter(({ name }) => order.includes(name))
    .sort((a, b) => order.indexOf(a.name) - order.indexOf(b.name))
    .slice(0, MOST)
    .map((link) => ({ ...link, ...(networks[link.name] as Network) }));
}
