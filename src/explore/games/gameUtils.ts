/*
 * Answers how a game is presented: name and picture of its kind, the name of whoever offers it,
 * and the colours of the start button. Names and pictures come from one table, whose lookup throws
 * for an unknown kind. For the colours the background is settled first, then a text colour is
 * measured against it. The offering name is the first filled one in a list whose order depends on
 * the kind.
 */
import { ImageIndex } from '@/design/assets/ImageIndex';
import { getContrast } from '@/design/theme/contrast';
import type { AnyGame, GameSourceType } from '@/services/games/AnyGame';

const { games: pictures } = ImageIndex;

/**
 * The Record type makes the compiler ask for an entry whenever GameSourceType gains a kind.
 */
const catalogue: Record<GameSourceType, { name: string; image: number }> = {
  game_fact_or_fiction: { name: 'Voro ve Radizor', image: pictures.factOrFiction.icon },
  zadezud: { name: 'ZadEzud', image: pictures.zadEzud.icon },
  game_crack_the_code: { name: 'Rozir ari Vaza', image: pictures.crackTheCode.icon },
  game_ditl: { name: 'Vov ir eru Dovu', image: pictures.dayInTheLife.icon },
  game_matching_mania: { name: 'Razudodo Dazoz', image: pictures.matchingMania.icon },
};

/** Sponsors whose start button has a colour of its own. */
const buttonColors: Record<string, string> = { 9428: '#FF671D', 8895: '#000E54' };

const WHITE = '#FFFFFF';
/** Button labels are large and bold: less than the 4.5 of running text is enough. */
const READABLE = 4;

type Branding = Partial<AnyGame['branding']>;

/**
 * Takes any string, as data at run time may hold a kind that the types don't know. Only own keys
 * count, which is what justifies the cast.
 */
function findEntry(sourceType: string) {
  const entry = Object.hasOwn(catalogue, sourceType) ? catalogue[sourceType as GameSourceType] : undefined;
  if (!entry) throw new Error(`Unexpected game source_type: ${sourceType}`);
  return entry;
}

/**
 * The result is undefined only for an empty list of candidates. The copy leaves the caller's array
 * in its order.
 */
function getBestContrastTextColor(background: string, candidates = ['#ffffff', '#000000']): string | undefined {
  // sorting keeps the order of equals: the earlier candidate wins a tie
  return [...candidates].sort((a, b) => getContrast(background, b) - getContrast(background, a))[0];
}

function getButtonTextColor(backgroundColor: string | undefined, branding: Branding | null | undefined): string {
  if (!backgroundColor) return WHITE;
  // An empty secondary colour counts as missing and lets the font colour have its turn.
  const wanted = branding?.SECONDARY_HEX_CODE || branding?.font_color;
  if (!wanted) return getBestContrastTextColor(backgroundColor) ?? WHITE;
  // Exactly 4 still passes. Navy on navy has a contrast of 1 and becomes white.
  return getContrast(backgroundColor, wanted) >= READABLE ? wanted : WHITE;
}

/** How a game is shown before it is played: its kind, who offers it, and their colours. */
export const gameUtils = {
  getBestContrastTextColor,
  getButtonColorsBySchool({ entityId, branding }: { entityId: string; branding?: Branding | null }) {
    // A fixed colour goes before the branding, and an empty PRIMARY_HEX_CODE becomes undefined. So
    // '9428' gets #FF671D whatever its branding says.
    const backgroundColor = buttonColors[entityId] ?? (branding?.PRIMARY_HEX_CODE || undefined);
    return { backgroundColor, textColor: getButtonTextColor(backgroundColor, branding) };
  },
  getGameImage: (sourceType: string): number => findEntry(sourceType).image,
  getGameName: (sourceType: string): string => findEntry(sourceType).name,

  /** Who offers the game, or nothing when it names nobody. */
  getSchoolName(game: Pick<AnyGame, 'source_type' | 'game_content'>): string | undefined {
    // Skips null, undefined and empty names alike: ['', 'Hillview'] gives 'Hillview'.
    return getSponsorNames(game).find(Boolean) ?? undefined;
  },
};

function getSponsorNames({ source_type, game_content }: Pick<AnyGame, 'source_type' | 'game_content'>) {
  // Called for its error alone: without it, an unknown kind would slip into the default case
  // below.
  findEntry(source_type);
  // The content lies under a key named like the kind. If that key is missing, the empty object
  // leads to no name.
  const content: SponsoredContent = (game_content as Record<string, SponsoredContent>)[source_type] ?? {};
  const { sponsor, school, forSchool } = content;
  // The order within each list is the order of preference.
  switch (source_type) {
    case 'game_matching_mania':
      return [school?.name, sponsor?.name];
    case 'zadezud':
      return [sponsor?.school?.name, sponsor?.institution_provider?.name];
    case 'game_fact_or_fiction':
      return [sponsor?.school?.name, sponsor?.institution_provider?.name, forSchool];
    // Left for 'game_crack_the_code' and 'game_ditl', since findEntry has let through no kind
    // outside the catalogue.
    default:
      return [sponsor?.school?.name, forSchool];
  }
}

type Named = { name?: string | null } | null;
type SponsoredContent = {
  school?: Named;
  forSchool?: string | null;
  sponsor?: { name?: string | null; school?: Named; institution_provider?: Named } | null;
};
