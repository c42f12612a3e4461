/*
 * Builds a catalogue of pictures as SVG markup, keyed by output name, which the script in
 * pictures.ts turns into PNG files. Small builders at the top pair a sheet size with ready-made
 * strings of markup, and the functions below the catalogue compose those strings from shared
 * parts. The parts are made as soon as the module loads, while `sheet` runs only when `draw` is
 * called. Strings are painted in the order given, so backgrounds come first and later parts cover
 * earlier ones. Ids of gradients and clip paths must be distinct within one sheet, because fills
 * refer to them by name.
 */
import { gradient, place, type Size, sheet } from './drawing.ts';
import { card, filled, medal, pill, spots, stars, text, wordmark } from './parts.ts';
import { star, tiko } from './tiko.ts';

/**
 * Keep this in # notation: besides being a fill, it goes through `filled`, which strips the # and
 * joins the colours into a gradient id. An id from '#987DFF', this and '#2A1BA8' becomes
 * filled987DFF503EF12A1BA8, whereas a form with brackets or spaces would break the url(#...)
 * reference.
 */
const purple = '#503EF1';
/**
 * `welcomeSky` and `welcomeDog` place their parts by absolute numbers meant for this size, and a
 * width of 780 makes the unit in `campus` exactly 1. Changing the size means moving those parts
 * too.
 */
const phone: Size = { width: 780, height: 1688 };
/** Soft backgrounds hold no detail, so a third of a phone's pixels do. */
const soft: Size = { width: 390, height: 844 };
/**
 * The middle is written out as 128 wherever this sheet is used, so a new size here would not
 * rescale the drawings.
 */
const square: Size = { width: 256, height: 256 };
/**
 * As with the smaller square, callers write the middle as a plain 256. Only `halo` and `emblem`
 * work out their positions from the size.
 */
const large: Size = { width: 512, height: 512 };

/**
 * `draw` returns the SVG text. The writer passes `palette: !smooth` to the PNG encoder, so leaving
 * `smooth` out gives a palette image and setting it keeps full colour.
 */
type Picture = { draw: () => string /** Smooth gradients show steps with 256 colours. */; smooth?: boolean };
/**
 * The parts are already finished strings when they arrive here; the closure only delays putting
 * them on the sheet. A picture skipped by the name filter therefore costs no `sheet` call, though
 * its parts have been built.
 */
const picture = (size: Size, ...parts: string[]): Picture => ({ draw: () => sheet(size, ...parts) });
/**
 * Spreading the plain picture keeps its `draw` and adds the flag, so both kinds are drawn in the
 * same way and differ only in how the PNG is encoded.
 */
const smooth = (size: Size, ...parts: string[]): Picture => ({ ...picture(size, ...parts), smooth: true });
/**
 * One emoji centred on the square at the sheet's full side of 256, with no background of its own.
 */
const sign = (emoji: string) => picture(square, place(emoji, 128, 128, 256));

/**
 * A key is the path below assets/Images without its extension, so 'signs/star' is written to
 * signs/star.png, and renaming a key moves the file. The command-line filter matches against the
 * same text. The literal is evaluated on import and calls functions declared further down, which
 * works because function declarations are hoisted; turned into const arrows they would fail here.
 * The constants it uses must stay above it.
 */
export const images: Record<string, Picture> = {
  'brand/logo-purple': picture({ width: 528, height: 148 }, wordmark(4, 132, 154, purple)),
  'brand/wordmark': picture({ width: 460, height: 120 }, wordmark(4, 110, 128, '#FFFFFF')),
  'brand/avatar': picture(large, emblem(large, '#6E5CFF', '#3B2BC4')),
  'brand/avatar-black': picture(large, emblem(large, '#3E414A', '#101828')),
  'brand/avatar-dog': picture(large, filled(large, ['#DBE7FC', '#C1BAFF']), tiko(256, 292, 440)),
  'brand/avatar-dog-transparent': picture(large, tiko(256, 262, 500)),
  'brand/avatar-notification': picture(
    large,
    filled(large, ['#DBE7FC', '#C1BAFF']),
    tiko(256, 292, 440),
    place('🔔', 400, 116, 150, { turn: 14, filter: 'shadow' }),
  ),
  'brand/working-dog': picture(
    large,
    tiko(256, 206, 400),
    place('💻', 256, 400, 250, { filter: 'shadow' }),
    place('✨', 440, 110, 96),
    place('💡', 78, 120, 104, { turn: -12 }),
  ),
  'brand/onboarding-dog': picture(large, tiko(256, 262, 500)),
  'brand/play-store-badge': picture(
    { width: 432, height: 128 },
    '<rect width="432" height="128" rx="24" fill="#101828"/>',
    `<defs>${gradient('play', ['#22CA94', '#619AFF', '#503EF1'])}</defs><path d="M40 34l52 30l-52 30z" fill="url(#play)" stroke="url(#play)" stroke-width="10" stroke-linejoin="round"/>`,
    text(122, 52, 'GET IT FOR', { size: 22, color: '#D0D5DD', weight: 500 }),
    text(120, 96, 'Android', { size: 46, color: '#FFFFFF', weight: 700 }),
  ),

  'backgrounds/card': smooth(
    { width: 600, height: 400 },
    filled({ width: 600, height: 400 }, ['#F1F6FF', '#FFF2F2'], 'diagonal'),
  ),
  'backgrounds/bubbles-primary': bubbles('#6E5CFF', purple),
  'backgrounds/bubbles-american-pink': bubbles('#FCB6B6', '#F89494'),
  'backgrounds/bubbles-green': bubbles('#56EBA0', '#22CA94'),
  'backgrounds/bubbles-blue': bubbles('#AAC9FF', '#619AFF'),
  'backgrounds/welcome': picture(phone, welcomeSky(), campus(phone, 1180), wordmark(150, 400, 154, purple)),
  'backgrounds/welcome-dog': smooth(phone, welcomeDog()),
  'backgrounds/clouds': picture(soft, clouds(soft)),
  'backgrounds/novari-gradient': smooth(soft, filled(soft, ['#987DFF', purple, '#2A1BA8'], 'diagonal')),
  'backgrounds/onboarding': smooth(
    soft,
    filled(soft, ['#F1F6FF', '#FFFFFF']),
    spots(soft, [0.05, 0.08, 0.7, '#C1BAFF', 0.6], [1, 0.3, 0.6, '#FFD4AC', 0.5], [0.1, 0.95, 0.8, '#DBE7FC', 0.9]),
  ),
  'backgrounds/light-gradient': smooth(soft, filled(soft, ['#F1F6FF', '#F3F2FF', '#FFF2F2'])),
  'backgrounds/new-match': smooth(
    soft,
    filled(soft, ['#7364FA', purple, '#2A1BA8']),
    spots(soft, [0.5, 0.42, 0.75, '#987DFF', 0.9]),
    stars(soft, 46, '#FFD4AC', 0.035),
  ),

  'signs/happy-face': sign('😊'),
  'signs/hand-left': sign('👈'),
  'signs/hand-right': sign('👉'),
  'signs/hand-up': sign('👆'),
  'signs/light-bulb': picture(
    square,
    `<defs>${gradient('bulb', ['#F1F6FF', '#FFEED5'], 'diagonal')}</defs><rect width="256" height="256" rx="64" fill="url(#bulb)"/>`,
    place('💡', 128, 128, 176),
  ),
  'signs/light-bulb-transparent': sign('💡'),
  'signs/star': sign('⭐'),
  'signs/star-empty': picture(square, place('⭐', 128, 128, 256, { filter: 'grey', opacity: 0.45 })),
  'signs/important': sign('👍'),
  'signs/not-important': sign('👎'),
  'signs/super-important': sign('❤️‍🔥'),
  'signs/fireworks': sign('🎆'),
  'signs/message': picture(square, place('📨', 128, 104, 256)),
  'signs/confetti': sign('🎉'),
  'signs/usa-flag': sign('🇺🇸'),
  'signs/thinking': sign('🤔'),
  'signs/file': sign('📁'),
  'signs/crying': sign('😢'),
  'signs/success': sign('🥳'),

  'scenes/no-sample-career': picture(
    large,
    halo(large),
    place('💼', 226, 270, 290, { filter: 'shadow' }),
    place('🔍', 356, 330, 200, { filter: 'shadow' }),
  ),
  'scenes/robot-error': picture(
    { width: 504, height: 558 },
    `<ellipse cx="252" cy="520" rx="170" ry="22" fill="#1B1464" opacity=".12"/>`,
    place('🤖', 252, 280, 400, { turn: -7 }),
    place('🔧', 408, 440, 150, { turn: 12, filter: 'shadow' }),
    place('💫', 404, 76, 130),
    place('⚡', 74, 100, 110, { turn: -16 }),
  ),
  'scenes/gradient-door': picture(
    large,
    `<defs>${gradient('light', ['#FFD4AC', '#987DFF'])}</defs><circle cx="256" cy="256" r="236" fill="url(#light)" opacity=".45"/>`,
    place('🚪', 256, 264, 360, { filter: 'shadow' }),
    place('✨', 398, 120, 120),
  ),
  'scenes/intro-1': picture(large, halo(large), tiko(220, 250, 360), place('🔍', 380, 350, 190, { filter: 'shadow' })),
  'scenes/intro-2': picture(
    large,
    halo(large),
    place('🏛️', 256, 290, 320, { filter: 'shadow' }),
    place('❤️', 396, 130, 140, { turn: 12, filter: 'shadow' }),
    place('⭐', 112, 146, 110, { turn: -12, filter: 'shadow' }),
  ),
  'scenes/intro-3': picture(
    large,
    halo(large),
    tiko(256, 292, 340, { hat: '🎓' }),
    place('🎉', 420, 180, 130, { filter: 'shadow' }),
    place('📜', 96, 200, 120, { turn: -14, filter: 'shadow' }),
  ),
  'scenes/app-center-features': picture(
    { width: 720, height: 480 },
    spots({ width: 720, height: 480 }, [0.5, 0.5, 0.5, '#C1BAFF', 0.7]),
    place('📋', 170, 270, 230, { turn: -8, filter: 'shadow' }),
    place('📅', 360, 220, 240, { filter: 'shadow' }),
    place('🎓', 560, 270, 230, { turn: 8, filter: 'shadow' }),
    place('✅', 250, 390, 110, { filter: 'shadow' }),
    place('🔔', 474, 386, 110, { turn: 10, filter: 'shadow' }),
  ),

  'financial/no-need': gauge(0, '#17B26A'),
  'financial/low-need': gauge(1, '#73D1A5'),
  'financial/moderate-need': gauge(2, '#F2C94C'),
  'financial/high-need': gauge(3, '#F79009'),
  'financial/critical-need': gauge(4, '#F04438'),

  'explore/important': reaction('👍', '#ABEFC6', '#17B26A'),
  'explore/essential': reaction('❤️', '#FAD985', '#FFA37A'),
  'explore/skip': reaction('⏭️', '#EAECF0', '#98A2B3'),
  'explore/against': reaction('👎', '#FECDCA', '#F04438'),

  'tutorial/important': lesson('👍', '#17B26A'),
  'tutorial/not-important': lesson('👎', '#98A2B3'),
  'tutorial/essential': lesson('❤️', '#FFA37A'),
  'tutorial/against': lesson('❌', '#F04438'),
  'tutorial/prompt': picture({ width: 480, height: 640 }, promptCard({ width: 480, height: 640 }, 0.66)),
  'tutorial/preboarding-step-2': picture(
    large,
    halo(large),
    place('🗺️', 256, 300, 320, { filter: 'shadow' }),
    place('📍', 300, 190, 200, { filter: 'shadow' }),
    tiko(110, 380, 190),
  ),

  'school/athletics': sign('🏈'),
  'school/home': sign('🏠'),
  'school/document': sign('📄'),
  'school/polygon': pointer('#FFFFFF'),
  'school/polygon-blue': pointer(purple),
  'school/polygon-orange': pointer('#FFA37A'),
  'school/arrow-circle': picture(
    { width: 128, height: 128 },
    `<circle cx="64" cy="64" r="64" fill="${purple}"/><path d="M36 64h54M68 40l24 24l-24 24" fill="none" stroke="#FFFFFF" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  'school/details-card-background': picture(
    { width: 720, height: 400 },
    filled({ width: 720, height: 400 }, ['#7364FA', purple, '#2A1BA8'], 'diagonal'),
    place('🏛️', 590, 264, 330, { opacity: 0.28 }),
    stars({ width: 720, height: 400 }, 14, '#FFFFFF', 0.02),
  ),
  'school/students-badge': badge('🎒'),
  'school/university-badge': badge('🏛️'),
  'school/location': sign('📍'),
  'school/location-2': sign('🗺️'),

  'games/guess-the-school': picture(
    { width: 720, height: 300 },
    text(360, 130, 'Guess', { size: 130, color: '#FFFFFF', weight: 700, font: 'Prompt', anchor: 'middle' }),
    text(360, 254, 'the school!', { size: 104, color: '#FFD4AC', weight: 700, font: 'Prompt', anchor: 'middle' }),
    place('🔮', 620, 84, 130, { turn: 10 }),
    place('❓', 104, 92, 116, { turn: -12 }),
  ),
  'games/fact-or-fiction': picture(
    square,
    `<g transform="rotate(-11 96 130)"><rect x="22" y="34" width="136" height="186" rx="26" fill="#17B26A"/><rect x="32" y="44" width="116" height="166" rx="18" fill="#ECFDF3"/></g>`,
    `<g transform="rotate(9 160 130)" filter="url(#nearShadow)"><rect x="102" y="40" width="136" height="186" rx="26" fill="#FC5555"/><rect x="112" y="50" width="116" height="166" rx="18" fill="#FEF3F2"/></g>`,
    place('✅', 66, 128, 76, { turn: -11 }),
    place('❌', 172, 134, 88, { turn: 9 }),
  ),

  'intro/discover': picture({ width: 716, height: 1336 }, promptCard({ width: 716, height: 1336 }, 1)),
  'intro/matches': picture({ width: 716, height: 1336 }, matchCard()),
  'intro/apply': picture({ width: 716, height: 1336 }, applyCard()),
  'intro/start': picture(
    { width: 716, height: 1336 },
    filled({ width: 716, height: 1336 }, ['#7364FA', purple, '#2A1BA8']),
    stars({ width: 716, height: 1336 }, 40, '#FFD4AC', 0.025),
    place('🚀', 470, 420, 360, { filter: 'shadow' }),
    tiko(358, 1010, 660),
  ),

  'settings/your-interests': picture(
    square,
    place('🎨', 96, 104, 176, { turn: -8 }),
    place('🏈', 178, 90, 116, { turn: 10, filter: 'nearShadow' }),
    place('💛', 166, 182, 132, { filter: 'nearShadow' }),
  ),
  'settings/check-ins': picture(
    square,
    place('🗓️', 112, 120, 216),
    place('✅', 186, 184, 118, { filter: 'nearShadow' }),
  ),
  'settings/about-our-data': picture(
    large,
    place('📊', 226, 236, 400),
    place('🔍', 362, 360, 250, { filter: 'shadow' }),
  ),

  'onboarding/school-list': picture({ width: 780, height: 750 }, schoolList()),
  'onboarding/tiko-modal': picture(
    { width: 640, height: 640 },
    `<circle cx="320" cy="320" r="300" fill="#FFFFFF" opacity=".14"/><circle cx="320" cy="320" r="236" fill="#FFFFFF" opacity=".18"/>`,
    tiko(320, 336, 520),
  ),
};

/** The mark of the app: its initial under the star. */
export function emblem({ width: size }: Size, light: string, dark: string) {
  // The background is painted first and the initial is centred on it. Width serves for both sides,
  // so the sheet has to be square; the height of the given size is not read.
  return (
    `<defs>${gradient('emblem', [light, dark], 'diagonal')}</defs><rect width="${size}" height="${size}" fill="url(#emblem)"/>` +
    initial(size / 2, size / 2, size)
  );
}

/** Drawn, not set in type, so that it keeps its weight at the size of a notification. */
export function initial(x: number, y: number, size: number, color = '#FFFFFF', starColor = '#FFB68D') {
  // The shape is drawn in a box of 100 units around the origin, then moved and scaled, so the
  // stroke grows with it: at size 512 the scale is 5.12 and the 12-unit stroke becomes about 61.
  // The right-hand stem stops at y = 2 instead of rising to -16 like the left one, which leaves
  // room for the star at y = -20.
  return `<g transform="translate(${x} ${y}) scale(${size / 100})">
    <path d="M-21 24V-16L15 24V2" fill="none" stroke="${color}" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/>
    ${star(15, -20, 13, starColor)}</g>`;
}

function halo({ width, height }: Size) {
  // The radius comes from the width alone: on a sheet 512 wide it is about 241, leaving some 15
  // units of margin on each side. A sheet much wider than it is high would cut the disc at top and
  // bottom.
  return `<defs>${gradient('halo', ['#DBE7FC', '#F3F2FF'])}</defs><circle cx="${width / 2}" cy="${height / 2}" r="${width * 0.47}" fill="url(#halo)"/>`;
}

function bubbles(light: string, dark: string): Picture {
  const size = { width: 600, height: 400 };
  // Each row is x, y and radius. Several circles run over the edge on purpose of the layout: the
  // first spans x from -80 to 220 and y from 180 to 480 on a sheet 400 high, and the sheet cuts
  // off the rest. The numbers fit only the size set above.
  const round = [
    [70, 330, 150],
    [210, 60, 70],
    [360, 250, 46],
    [520, 90, 130],
    [560, 380, 84],
  ].map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#FFFFFF" opacity=".13"/>`);
  // The fill is opaque and has to precede the circles, whose white at 13 per cent lightens
  // whatever lies beneath, including other circles where they overlap.
  return picture(size, filled(size, [light, dark], 'diagonal'), ...round);
}

function reaction(emoji: string, light: string, dark: string) {
  // The disc's radius of 124 leaves 4 units free on each side of the sheet. Its gradient id is
  // fixed, which is enough because a sheet holds one such disc.
  return picture(
    square,
    `<defs>${gradient('reaction', [light, dark])}</defs><circle cx="128" cy="128" r="124" fill="url(#reaction)"/>`,
    place(emoji, 128, 128, 150, { filter: 'nearShadow' }),
  );
}

function lesson(emoji: string, color: string) {
  // The two discs are translucent and stacked, so the inner one looks stronger than its own
  // opacity: 1 - 0.84 × 0.8 gives about 0.33 of the colour, against 0.16 in the outer ring. The
  // dog comes last so that it stands in front of the emoji and the discs.
  return picture(
    large,
    `<circle cx="256" cy="256" r="240" fill="${color}" opacity=".16"/><circle cx="256" cy="256" r="176" fill="${color}" opacity=".2"/>`,
    place(emoji, 256, 256, 250, { filter: 'shadow' }),
    tiko(420, 420, 170),
  );
}

function badge(emoji: string) {
  // The emoji's centre sits 2 units above the disc's, at 126 instead of 128.
  return picture(
    square,
    `<defs>${gradient('badge', ['#E2DFFF', '#C1BAFF'])}</defs><circle cx="128" cy="128" r="126" fill="url(#badge)"/>`,
    place(emoji, 128, 126, 160),
  );
}

/** The tip of a speech bubble, pointing up. */
function pointer(color: string) {
  // The stroke has the fill's colour and serves to round the corners, adding 4 units all round. At
  // the base it reaches y = 46 on a sheet 44 high, so the lower edge is cut straight while the tip
  // stays round.
  return picture(
    { width: 64, height: 44 },
    `<path d="M8 42L32 9L56 42z" fill="${color}" stroke="${color}" stroke-width="8" stroke-linejoin="round"/>`,
  );
}

/** Five steps from green to red; the needle stands on `step`. */
function gauge(step: number, color: string) {
  // The colours here must stay in step with the `color` passed by the callers, which paints only
  // the pill below the dial. Five parts of 36 degrees fill the half circle; adding or removing one
  // also means changing the angles of the arcs and the needle.
  const arc = ['#17B26A', '#73D1A5', '#F2C94C', '#F79009', '#F04438'].map((part, i) => {
    // Turns an angle into a point on a circle of radius 100 around (128, 150). Zero is at the
    // left, 90 at the top and 180 at the right: (28, 150), (128, 50), (228, 150). Both terms are
    // subtracted because SVG's y axis points down and the scale runs from left to right.
    const at = (angle: number) => {
      const radians = (Math.PI * angle) / 180;
      return `${(128 - 100 * Math.cos(radians)).toFixed(1)} ${(150 - 100 * Math.sin(radians)).toFixed(1)}`;
    };
    // Each arc covers 26 of its 36 degrees; the first runs from 5 to 31. The round caps add 13
    // units at either end, which more than closes the 10-degree gap, so neighbours touch. The last
    // arc flag, 1, takes the path clockwise over the top. Only the part whose index equals `step`
    // is fully opaque.
    return `<path d="M${at(i * 36 + 5)}A100 100 0 0 1 ${at(i * 36 + 31)}" fill="none" stroke="${part}" stroke-width="26" stroke-linecap="round" opacity="${i === step ? 1 : 0.35}"/>`;
  });
  // The needle points straight up at rotation 0, so step 2 gives 2 × 36 - 72 = 0, while steps 0
  // and 4 give -72 and 72, the middles of the outer parts. Its tip reaches about 82 units with the
  // stroke, short of the arc's inner edge at 87. The hub follows the needle in order to cover its
  // foot.
  return picture(
    square,
    ...arc,
    `<g transform="translate(128 150) rotate(${step * 36 - 72})"><path d="M-8 0L0 -78L8 0z" fill="#344054" stroke="#344054" stroke-width="8" stroke-linejoin="round"/></g>`,
    `<circle cx="128" cy="150" r="17" fill="#344054"/>`,
    pill(58, 192, 140, 46, color),
    place('🪙', 128, 215, 66, { filter: 'nearShadow' }),
  );
}

function clouds(size: Size) {
  const { width, height } = size;
  // Positions are fractions of the sheet, but the cloud sizes are fixed numbers, so on a larger
  // sheet the clouds would spread out without growing. The opaque fill has to stay first.
  return [
    filled(size, ['#DBE7FC', '#F1F6FF', '#FFF6F2']),
    place('☁️', width * 0.08, height * 0.17, 190, { opacity: 0.75 }),
    place('☁️', width * 0.94, height * 0.27, 230, { opacity: 0.7, flip: true }),
    place('☁️', width * 0.2, height * 0.9, 330, { opacity: 0.75 }),
    place('☁️', width * 0.86, height * 0.97, 360, { opacity: 0.85, flip: true }),
  ].join('');
}

function welcomeSky() {
  // This paints the whole sheet, so it must come before the campus and the wordmark in the picture
  // that uses it.
  return (
    filled(phone, ['#AAC9FF', '#E2DFFF', '#FFEED5']) +
    place('☀️', 668, 150, 160) +
    place('☁️', 130, 520, 250, { opacity: 0.9 }) +
    place('☁️', 664, 600, 200, { opacity: 0.85, flip: true })
  );
}

/** Lawns with a college, from `ground` down to the sheet's end. */
function campus({ width, height }: Size, ground: number) {
  // Lengths were laid out for a sheet 780 wide and shrink with the width: 600 gives about 0.77 and
  // 480 about 0.62. `ground` is not scaled; callers give it in the sheet's own units.
  const unit = width / 780;
  // `y` counts from the ground line and is negative above it. With the ground at 1180 and a unit
  // of 1, the college at -120 has its centre at 1060.
  const at = (emoji: string, x: number, y: number, size: number, flip = false) =>
    place(emoji, x * unit, ground + y * unit, size * unit, { flip });
  // The order gives the depth: far lawn, trees and college, then the path, then the near lawns
  // over the path's sides. In the curves, T continues the preceding Q with a mirrored control
  // point, so the edge of a lawn has no kink there. The ids farLawn, nearLawn and path are taken
  // on any sheet that includes a campus.
  return [
    `<defs>${gradient('farLawn', ['#8FE3A8', '#4FC47E'])}${gradient('nearLawn', ['#5FD08C', '#1FA463'])}${gradient('path', ['#FFE7C7', '#FFD4AC'])}</defs>`,
    `<path d="M0 ${ground + 20 * unit}Q${width * 0.3} ${ground - 60 * unit} ${width * 0.6} ${ground}T${width} ${ground - 30 * unit}V${height}H0z" fill="url(#farLawn)"/>`,
    at('🌲', 60, -70, 190),
    at('🌲', 176, -50, 150),
    at('🌲', 720, -90, 190),
    at('🏛️', 410, -120, 420),
    at('🌳', 640, -20, 230, true),
    at('🌳', 150, 0, 230),
    `<path d="M${width * 0.47} ${ground + 84 * unit}H${width * 0.58}Q${width * 0.6} ${ground + 260 * unit} ${width * 0.86} ${height}H${width * 0.14}Q${width * 0.44} ${ground + 260 * unit} ${width * 0.47} ${ground + 84 * unit}z" fill="url(#path)"/>`,
    `<path d="M0 ${ground + 190 * unit}Q${width * 0.2} ${ground + 120 * unit} ${width * 0.36} ${ground + 330 * unit}T${width * 0.16} ${height}H0z" fill="url(#nearLawn)"/>`,
    `<path d="M${width} ${ground + 170 * unit}Q${width * 0.78} ${ground + 140 * unit} ${width * 0.7} ${ground + 330 * unit}T${width * 0.86} ${height}H${width}z" fill="url(#nearLawn)"/>`,
  ].join('');
}

function welcomeDog() {
  // The stars skip heights 340 to 410 to keep the line of text at 386 clear. The wordmark has no
  // centred anchor, so its x is worked out by hand: 3.1 × 144 is about 446, and (780 - 446) / 2 is
  // about 167. The floor is painted last and hides whatever reaches below its curved edge, which
  // rises to y = 1245 in the middle.
  return [
    filled(phone, ['#987DFF', '#7364FA', purple]),
    spots(phone, [0.5, 0.5, 0.75, '#C1BAFF', 0.75]),
    stars(phone, 34, '#FFD4AC', 0.02, [340, 410]),
    wordmark(166, 300, 144, '#FFFFFF'),
    text(390, 386, 'Find the college that fits you', { size: 37, color: '#FFFFFF', anchor: 'middle' }),
    tiko(390, 985, 640, { hat: '🎓' }),
    medal('🏛️', 128, 640, 148),
    medal('❤️', 660, 620, 128),
    medal('🎨', 92, 900, 118),
    medal('🏈', 694, 880, 118),
    // The lower edge is a quiet place for a button.
    `<defs>${gradient('floor', ['#FFFFFF', '#DBE7FC'])}</defs><path d="M0 1290Q390 1200 780 1290V1688H0z" fill="url(#floor)"/>`,
  ].join('');
}

/** The feed's card as a student meets it: a picture, a thought, and three ways to answer. */
function promptCard(size: Size, scale: number) {
  const { width, height } = size;
  // Text, pill and buttons use lengths meant for a card 716 wide, where the scale is 1. The
  // smaller card passes 0.66, close to 480 / 716. Scenery is placed by fractions of the sheet
  // instead, so a caller must choose a scale that suits its width.
  const s = (n: number) => n * scale;
  const button = (emoji: string, up: number, light: string, dark: string) => {
    // `up` is the distance from the lower edge to the button's centre, and it also makes the
    // gradient id. Two buttons at the same height would share an id and so one gradient. At scale
    // 1, an `up` of 410 on a sheet of 716 by 1336 gives the centre (624, 926).
    const [x, y, id] = [width - s(92), height - s(up), `button${up}`];
    return `<defs>${gradient(id, [light, dark])}</defs><circle cx="${x}" cy="${y}" r="${s(58)}" fill="url(#${id})" filter="url(#shadow)"/>${place(emoji, x, y, s(68))}`;
  };
  // The shade lies over the scenery but under the words and buttons: it goes from clear at 55 per
  // cent of the height to 80 per cent dark at the bottom, so the white text stands out from the
  // lawns while the buttons keep their colours.
  return [
    filled(size, ['#619AFF', '#AAC9FF', '#FFEED5']),
    place('☀️', width * 0.78, height * 0.15, s(190)),
    place('☁️', width * 0.2, height * 0.22, s(230)),
    campus(size, height * 0.6),
    place('🏈', width * 0.3, height * 0.72, s(150), { turn: -14, filter: 'shadow' }),
    place('🎉', width * 0.6, height * 0.74, s(150), { filter: 'shadow' }),
    `<defs><linearGradient id="shade" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#101828" stop-opacity="0"/><stop offset="1" stop-color="#101828" stop-opacity=".8"/></linearGradient></defs><rect y="${height * 0.55}" width="${width}" height="${height * 0.45}" fill="url(#shade)"/>`,
    pill(s(40), s(48), s(242), s(62), '#FFFFFF'),
    text(s(72), s(90), 'Campus life', { size: s(31), color: purple, weight: 700 }),
    text(s(44), height - s(190), 'Game days with', { size: s(50), color: '#FFFFFF', weight: 700, font: 'Prompt' }),
    text(s(44), height - s(126), 'the whole campus', { size: s(50), color: '#FFFFFF', weight: 700, font: 'Prompt' }),
    text(s(44), height - s(66), 'Is it important to you?', { size: s(32), color: '#EAECF0' }),
    button('❤️', 410, '#FAD985', '#FFA37A'),
    button('👍', 270, '#73D1A5', '#17B26A'),
    button('👎', 130, '#F58F86', '#F04438'),
  ].join('');
}

function matchCard() {
  // This has to match the size given for the sheet in the catalogue, since the background and
  // stars are made from this copy.
  const size = { width: 716, height: 1336 };
  // The width is chosen by hand because nothing here measures text; longer words need a larger
  // number and may push the next pill along. The first one starts at 104 and is 288 wide, so it
  // ends at 392, and its neighbour starts at 408.
  const fact = (emoji: string, words: string, x: number, y: number, width: number) =>
    pill(x, y, width, 72, '#F3F2FF') + place(emoji, x + 42, y + 36, 44) + text(x + 74, y + 46, words, { size: 28 });
  // The photo is clipped to the card's rounded top, and the inner group shifts the origin so that
  // `campus` can draw from (0, 0). The string that begins with two closing tags ends both groups;
  // the white strip after it then hides the photo from y = 546 down, including its rounded lower
  // corners. The two fills need different colours because `filled` builds its id from them,
  // leaving out the direction.
  return [
    filled(size, ['#7364FA', purple, '#3B2BC4']),
    stars(size, 26, '#FFD4AC', 0.025),
    text(358, 130, 'It’s a match!', { size: 74, color: '#FFFFFF', weight: 700, font: 'Prompt', anchor: 'middle' }),
    card(58, 200, 600, 740, 48),
    `<clipPath id="photo"><rect x="58" y="200" width="600" height="380" rx="48"/></clipPath><g clip-path="url(#photo)"><g transform="translate(58 200)">`,
    filled({ width: 600, height: 390 }, ['#83B0FF', '#DBE7FC']),
    place('☁️', 110, 80, 150),
    campus({ width: 600, height: 390 }, 286),
    '</g></g><rect x="58" y="546" width="600" height="60" fill="#FFFFFF"/>',
    `<circle cx="556" cy="560" r="66" fill="#FFFFFF" filter="url(#nearShadow)"/>`,
    text(556, 576, '94%', { size: 44, color: purple, weight: 700, anchor: 'middle' }),
    place('🔥', 604, 500, 72),
    text(104, 664, 'Lakeside College', { size: 48, weight: 700, font: 'Prompt' }),
    fact('📍', 'Close to home', 104, 704, 288),
    fact('🎨', 'Art', 408, 704, 142),
    fact('🏈', 'Big games', 104, 794, 236),
    fact('👩🏾', 'Small classes', 352, 794, 276),
    tiko(358, 1130, 420),
    medal('👍', 140, 1080, 120),
    medal('❤️', 580, 1080, 120),
  ].join('');
}

function applyCard() {
  const size = { width: 716, height: 1336 };
  // `done` is a fraction from 0 to 1. The coloured bar lies over a grey track of 400, so 0.65
  // makes it 260 wide, and exactly 1 fills the track and turns it green. A value above 1 would run
  // past the track. The icon's tile is centred in the card: 27 + 96 + 27 = 150.
  const row = (emoji: string, name: string, done: number, y: number) =>
    card(58, y, 600, 150, 36) +
    `<rect x="84" y="${y + 27}" width="96" height="96" rx="24" fill="#F1F6FF"/>` +
    place(emoji, 132, y + 75, 72) +
    text(208, y + 66, name, { size: 34, weight: 700 }) +
    pill(208, y + 92, 400, 18, '#EAECF0') +
    pill(208, y + 92, 400 * done, 18, done === 1 ? '#17B26A' : purple);
  // `y` is the middle of the line, not the baseline: the empty box starts 23 higher, half its side
  // of 46, and the text sits 11 lower. Both the tick and the box are centred on x = 128, so the
  // names line up whichever is drawn.
  const task = (name: string, done: boolean, y: number) =>
    (done
      ? place('✅', 128, y, 52)
      : `<rect x="105" y="${y - 23}" width="46" height="46" rx="12" fill="none" stroke="#98A2B3" stroke-width="5"/>`) +
    text(178, y + 11, name, { size: 33, color: done ? '#98A2B3' : '#101828' });
  // Rows are 174 apart, which leaves 24 between cards 150 high. The white card must precede its
  // heading and tasks, or its opaque fill would cover them.
  return [
    filled(size, ['#FFEED5', '#FFD4AC', '#FFB68D']),
    text(58, 132, 'Your list', { size: 70, weight: 700, font: 'Prompt', color: '#090077' }),
    row('🏛️', 'Lakeside College', 1, 180),
    row('🏫', 'Northgate University', 0.65, 354),
    row('⛪', 'St. Alder College', 0.3, 528),
    card(58, 726, 600, 344, 36),
    text(98, 794, 'Ready to apply', { size: 40, weight: 700, font: 'Prompt' }),
    task('Ask for a recommendation', true, 858),
    task('Write the essay', true, 934),
    task('Send it before November 1', false, 1010),
    tiko(556, 1212, 250, { hat: '🎓' }),
    place('📅', 150, 1206, 170, { turn: -10, filter: 'shadow' }),
    place('📝', 300, 1220, 150, { turn: 6, filter: 'shadow' }),
  ].join('');
}

function schoolList() {
  // `place_` carries an underscore so that it does not hide the imported `place`, which the same
  // row calls. The opacity is set on the group, so a faded row would fade as a whole without its
  // card showing through the tile. The names are put into the markup as they are, so an ampersand
  // or a less-than sign must be written as an entity.
  const row = (emoji: string, name: string, place_: string, x: number, y: number, opacity = 1) =>
    `<g opacity="${opacity}">${card(x, y, 600, 132, 34)}<rect x="${x + 22}" y="${y + 20}" width="92" height="92" rx="24" fill="#F1F6FF"/>${place(emoji, x + 68, y + 66, 70)}${text(x + 140, y + 60, name, { size: 34, weight: 700 })}${text(x + 140, y + 100, place_, { size: 26, color: '#667085' })}${place('🔖', x + 544, y + 66, 60)}</g>`;
  // Rows alternate between x = 60 and 120 and stand 154 apart, 22 more than their height. The +4
  // disc comes after them because it overlaps the first row's right end. The dog is clipped to a
  // circle, while the pale disc behind it is drawn outside the clipped group, so its shadow is not
  // cut off.
  return [
    row('🏫', 'Northgate University', 'Big city · 12,000 students', 60, 40),
    row('🏛️', 'Lakeside College', 'Small town · 2,400 students', 120, 194),
    row('⛪', 'St. Alder College', 'Suburb · 1,800 students', 60, 348),
    row('🏢', 'Harbor Tech Institute', 'Waterfront · 6,100 students', 120, 502),
    `<circle cx="706" cy="78" r="62" fill="#FFA37A" filter="url(#shadow)"/>`,
    text(706, 96, '+4', { size: 52, color: '#FFFFFF', weight: 700, anchor: 'middle' }),
    `<clipPath id="disc"><circle cx="80" cy="666" r="72"/></clipPath><circle cx="80" cy="666" r="72" fill="#DBE7FC" filter="url(#shadow)"/>`,
    `<g clip-path="url(#disc)">${tiko(80, 676, 134)}</g>`,
  ].join('');
}
