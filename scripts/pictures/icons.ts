/**
 * Writes the line data of the icon set, from Lucide's drawings and a few of our own, so that the app
 * neither parses SVG nor carries the whole family.
 *
 *   npx node scripts/pictures/icons.ts
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

/**
 * Attributes are text even where they hold numbers, so `toPath` converts the ones it calculates
 * with.
 */
type Shape = [tag: string, attributes: Record<string, string>];
/**
 * `line` and `solid` are both path data: the first is drawn as a stroke, the second filled.
 */
type Layer = { line?: string; solid?: string; color?: string };

const root = fileURLToPath(new URL('../../', import.meta.url));
const lucide: Record<string, Shape[]> = JSON.parse(
  readFileSync(`${root}node_modules/lucide-static/icon-nodes.json`, 'utf8'),
);

/** A name is a Lucide drawing; `solid` fills it; anything else is drawn here. */
const solid = (name: string): Layer[] => [{ solid: lines(name) }];

/**
 * Here x and y are the notch between the two halves. The outline runs down the left side to the
 * tip, 10 × size below, and back up the right, 12 × size wide in all. So heart(9, 6.2, 1.15)
 * reaches from 2.1 to 15.9 across, with its tip at 17.7.
 */
const heart = (x: number, y: number, size: number) => {
  const s = (n: number) => round(n * size);
  return `M${x} ${y}c${s(-2)} ${s(-2.6)} ${s(-6)} ${s(-1.4)} ${s(-6)} ${s(2)}c0 ${s(3)} ${s(3)} ${s(5.4)} ${s(6)} ${s(8)}c${s(3)} ${s(-2.6)} ${s(6)} ${s(-5)} ${s(6)} ${s(-8)}c0 ${s(-3.4)} ${s(-4)} ${s(-4.6)} ${s(-6)} ${s(-2)}z`;
};

/**
 * The calls of `solid` and `heart` run while this table is built, so `lucide` must be loaded above
 * it, whereas plain names are looked up later, when the entries are made. Two keys may share a
 * drawing. The keys are written unquoted into the generated object, so each must be a valid
 * identifier.
 */
const icons: Record<string, string | Layer[]> = {
  ArcadePlay: solid('play'),
  ArrowDown: 'chevron-down',
  ArrowDownRight: 'arrow-down-right',
  ArrowLeft: 'arrow-left',
  ArrowRight: 'arrow-right',
  ArrowRightNew: 'arrow-right',
  ArrowUp: 'arrow-up',
  ArrowUpRight: 'arrow-up-right',
  AwardRibbon: 'award',
  Bell: 'bell',
  BellMinus: 'bell-minus',
  BellPlus: 'bell-plus',
  Bluesky: [
    {
      solid:
        'M6 4.2c2.4 1.8 5 5.5 6 7.5c1-2 3.6-5.7 6-7.5c1.8-1.3 4.5-2.2 4.5.9c0 .6-.35 5.2-.55 5.9c-.7 2.6-3.3 3.2-5.6 2.8c4 .7 5 3 2.8 5.2c-4.2 4.3-6-1.1-6.5-2.5c-.4-1-.6-1-1.3 0c-.5 1.4-2.3 6.8-6.5 2.5c-2.2-2.2-1.2-4.5 2.8-5.2c-2.3.4-4.9-.2-5.6-2.8c-.2-.7-.55-5.3-.55-5.9c0-3.1 2.7-2.2 4.5-.9z',
    },
  ],
  BookClosed: 'book',
  Bookmark: 'bookmark',
  BookmarkFill: solid('bookmark'),
  BookmarkOff: 'bookmark',
  Briefcase: 'briefcase',
  Building: 'landmark',
  Building01: 'building',
  BulletList: 'list',
  Bulletin: 'newspaper',
  Calendar: 'calendar',
  CaretDown: [{ solid: 'M6 9.5h12l-6 6.5z' }],
  Check: 'check',
  CheckVerified: 'badge-check',
  CheckboxChecked: 'square-check',
  CheckboxDone: 'square-check-big',
  CheckboxEmpty: 'square',
  Checklist: 'list-checks',
  ChevronLeft: 'chevron-left',
  ChevronRight: 'chevron-right',
  Clock: 'clock',
  Close: 'x',
  CodeBrowser: 'app-window',
  DeleteOutline: 'trash',
  Dollar: 'circle-dollar-sign',
  DoubleUser: 'users-round',
  Expand: 'maximize-2',
  Explore: 'compass',
  EyeOpen: 'eye',
  Facebook: [{ line: 'M17 2.5h-2.5a4.5 4.5 0 0 0-4.5 4.5v3H7v4h3v7.5h4V14h3l.8-4H14V7.5a1 1 0 0 1 1-1h2.5z' }],
  File05: 'file-text',
  FileCheck: 'file-check',
  Filter: 'funnel',
  FilterFilled: solid('funnel'),
  FoldedMap: 'map',
  Google: [
    { line: 'M18.4 5.6A9 9 0 0 0 4.2 7.5', color: '#EA4335' },
    { line: 'M4.2 7.5a9 9 0 0 0 0 9', color: '#FBBC05' },
    { line: 'M4.2 16.5a9 9 0 0 0 13.6 2.4', color: '#34A853' },
    { line: 'M17.8 18.9A9 9 0 0 0 21 12h-8.5', color: '#4285F4' },
  ],
  GraduationCap: 'graduation-cap',
  Grip: 'grip-vertical',
  Hand: 'hand',
  HandHeart: 'hand-heart',
  Heart: 'heart',
  Hearts: [{ solid: heart(9, 6.2, 1.15) }, { solid: heart(18, 3.2, 0.55) }],
  Home02: 'house',
  Info: 'info',
  InfoCircle: 'info',
  InputError: 'circle-x',
  InputHelp: 'circle-question-mark',
  InputSuccess: 'circle-check',
  Instagram: [
    {
      line: 'M7 2h10a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5zM8 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0M17.5 6.5h.01',
    },
  ],
  Leaf: 'leaf',
  Lightning: 'zap',
  Linkedin: [{ line: 'M4 10v10M4 4.5v.01M10 20V10M10 14.5a4.5 4.5 0 0 1 9-.5v6' }],
  Loading02: 'loader',
  Location: 'map-pin',
  Lock: 'lock',
  LogOut: 'log-out',
  MagicWand: 'wand-sparkles',
  Mail: 'mail',
  Marker: 'map-pin',
  Megaphone: 'megaphone',
  MessageHeartSquare: 'message-square-heart',
  Minimize: 'minimize-2',
  Monitor: 'monitor',
  Mute: 'volume-x',
  Navigation: 'navigation',
  Note: 'notebook-pen',
  Palette: 'palette',
  PauseOutline: 'pause',
  Pencil: 'pencil',
  Photo: 'image',
  PlayOutline: 'play',
  Plus: 'plus',
  Profile: 'circle-user-round',
  Quotes: solid('quote'),
  RadioActive: [{ line: 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0' }, { solid: 'M8 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0' }],
  RadioInactive: 'circle',
  RateStar: 'star',
  RateStarFilled: solid('star'),
  Rocket: 'rocket',
  School: 'school',
  Schools: 'graduation-cap',
  Scroll: 'scroll-text',
  Search: 'search',
  Share: 'share',
  Sigma: 'sigma',
  Skip: 'skip-forward',
  SkipBack: 'skip-back',
  SortUp: 'arrow-up-narrow-wide',
  Star: solid('star'),
  Stars: 'sparkles',
  Stethoscope: 'stethoscope',
  ThumbDown: 'thumbs-down',
  ThumbUp: 'thumbs-up',
  TikTok: [{ line: 'M13 3v12.5a4 4 0 1 1-4-4M13 3c.3 3.3 2.5 5.5 6 5.7' }],
  Trash: 'trash',
  Trophy: 'trophy',
  Twitter: [{ line: 'M4 4h3.5L20 20h-3.5zM19.5 4l-6.3 7M10.7 13.3L4.5 20' }],
  UnMute: 'volume-2',
  User: 'user-round',
  UserCheck: 'user-check',
  UserGroup: 'users',
  Users: 'users',
  VerticalDots: 'ellipsis-vertical',
  Wallet04: 'wallet',
  Website: 'globe',
  Wrench: 'wrench',
  X: 'x',
  YoutubeMusic: [
    { line: 'M6 5h12a4 4 0 0 1 4 4v6a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4V9a4 4 0 0 1 4-4z' },
    { solid: 'M10 9l5 3l-5 3z' },
  ],
};

/**
 * Removes the noise of floating-point sums, and going back to a number drops trailing zeros:
 * 2.9899999 becomes 2.99, and 3.00 becomes 3. A function declaration, because `heart` calls it
 * while the table above is built.
 */
function round(n: number) {
  return Number(n.toFixed(2));
}

/** One path for the whole drawing: one native view in place of five. */
function lines(name: string): string {
  const shapes = lucide[name];
  // Stops the script before anything is written, so a misspelt name leaves the earlier output in
  // place.
  if (!shapes) throw new Error(`Lucide has no drawing named ${name}`);
  // The parts need no separator, since each begins with its own move command. That move has to be
  // absolute, or a shape would be shifted by the end of the one before.
  return shapes.map(([tag, a]) => toPath(tag, a)).join('');
}

/** A path's first "m" counts from the sheet's corner, but no longer once the path stands behind another. */
function startAbsolute(d: string) {
  // Matches numbers as path data packs them, with a sign or a bare decimal point, such as -6 or
  // .5.
  const number = String.raw`-?\d*\.?\d+`;
  // Pairs that follow a move are lines without a letter, relative after "m" but absolute after
  // "M". The added "l" keeps them relative: "m9 18 6-6-6-6" becomes "M9 18l6-6-6-6".
  return d.replace(new RegExp(`^m\\s*(${number})[\\s,]*(${number})\\s*(?=[-.\\d])`), 'M$1 $2l').replace(/^m/, 'M');
}

function toPath(tag: string, a: Record<string, string>): string {
  // A missing attribute counts as 0, so a rectangle without `rx` gets square corners.
  const n = (key: string) => Number(a[key] ?? 0);
  switch (tag) {
    case 'path':
      return startAbsolute(a.d ?? '');
    case 'line':
      return `M${a.x1} ${a.y1}L${a.x2} ${a.y2}`;
    case 'polyline':
      return `M${a.points?.trim().replace(/\s+/g, 'L')}`;
    case 'circle':
    case 'ellipse': {
      // Two half turns from the leftmost point, because an arc that ends where it starts draws
      // nothing. With centre 12, 12 and radius 10 it starts at 2, 12, goes 20 to the right and
      // comes back.
      const [rx, ry] = tag === 'circle' ? [n('r'), n('r')] : [n('rx'), n('ry')];
      return `M${round(n('cx') - rx)} ${n('cy')}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0`;
    }
    case 'rect': {
      // One radius serves both directions of a corner. The path starts behind the top left corner
      // and runs clockwise, with the straight sides shortened by two radii: x 3, width 18 and `rx`
      // 2 start at 5 and draw a side of 14.
      const r = n('rx');
      const [w, h] = [round(n('width') - 2 * r), round(n('height') - 2 * r)];
      return `M${round(n('x') + r)} ${n('y')}h${w}a${r} ${r} 0 0 1 ${r} ${r}v${h}a${r} ${r} 0 0 1 ${-r} ${r}h${-w}a${r} ${r} 0 0 1 ${-r} ${-r}v${-h}a${r} ${r} 0 0 1 ${r} ${-r}z`;
    }
    // A tag without a case ends the script instead of leaving a gap in the drawing.
    default:
      throw new Error(`A ${tag} can't be drawn as a path`);
  }
}

/**
 * A name turns into one string of path data, while a list of layers is written as it stands.
 * `JSON.stringify` gives both the quotes they need as source code.
 */
const entries = Object.entries(icons).map(([name, icon]) => {
  const layers = typeof icon === 'string' ? lines(icon) : icon;
  return `  ${name}: ${JSON.stringify(layers)},`;
});

// Replaces the whole module, types included, so an edit made there is lost at the next run. Both
// branches of `IconGlyph` match what the entries can hold, and `satisfies` lets the type checker
// confirm it while keeping the exact names.
writeFileSync(
  `${root}src/design/assets/iconGlyphs.ts`,
  `/** Made by scripts/pictures/icons.ts, mostly from Lucide (see LICENSE-icons.txt): change the table there. */
export const iconGlyphs = {
${entries.join('\n')}
} satisfies Record<string, IconGlyph>;

/** The lines of a drawing on a 24 × 24 sheet, or its layers from back to front. */
export type IconGlyph = string | IconLayer[];
export type IconLayer = { line?: string; solid?: string; color?: string };
`,
);
// Copies the licence text from the installed package, so it belongs to the same release as the
// drawings.
writeFileSync(
  `${root}src/design/assets/LICENSE-icons.txt`,
  `The icons are drawn after Lucide (https://lucide.dev).\n\n${readFileSync(`${root}node_modules/lucide-static/LICENSE`, 'utf8')}`,
);
console.log(`${entries.length} icons`);
