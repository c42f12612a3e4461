/** Where on a screen banners can stand, from top to bottom. */
export const PLACEMENTS = ['top', 'middle', 'bottom'] as const;

type BannerPlacement = (typeof PLACEMENTS)[number];

export type BannerCardItem = {
  id: string;
  title: string;
  subtitle: string;
  bg: string | null | undefined;
  image?: string;
  tags?: string[];
  sponsored: boolean | null | undefined;
  link: string;
  onPress: () => void;
};

/** The banners of one screen. */
export type BannerScreenData = { screen: string } & { [place in BannerPlacement]?: { banners?: BannerCardItem[] } };
