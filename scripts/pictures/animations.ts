/**
 * Makes the moving pictures: two GIFs among the pictures, and the vector animations in assets/animations.
 *
 *   npx node scripts/pictures/animations.ts
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { place, render, root, type Size, sharp, sheet } from './drawing.ts';
import { card, filled, medal, pill, stars, text } from './parts.ts';
import { tiko } from './tiko.ts';

mkdirSync(`${root}assets/animations`, { recursive: true });

// ── GIF ────────────────────────────────────────────────────────────────────────────────────────────────────

/** `draw` gets the time as a part of the loop, 0 to 1: whole sine waves meet again at the end. */
async function writeGif(file: string, size: Size, frames: number, draw: (wave: (offset?: number) => number) => string) {
  // The frames are drawn side by side, but `Promise.all` returns them in the order of `i`, which
  // is the order they play in.
  const pictures = await Promise.all(
    Array.from({ length: frames }, async (_, i) => {
      // The offset is a part of the loop too: with 0.25 the first frame already stands at the top
      // of the wave, 1. Frame `frames` isn't drawn, since it would equal frame 0 and make the loop
      // pause.
      const wave = (offset = 0) => Math.sin(2 * Math.PI * (i / frames + offset));
      return (await render(sheet(size, draw(wave)))).png({ compressionLevel: 1 }).toBuffer();
    }),
  );
  // Joins the pictures as pages of one animation. At 70 ms each, 30 frames last 2.1 seconds, and
  // `loop: 0` repeats without end.
  await sharp(pictures, { join: { animated: true } })
    .gif({ delay: 70, loop: 0, effort: 10, colours: 128, dither: 0.4, interFrameMaxError: 6 })
    .toFile(`${root}assets/Images/${file}.gif`);
}

const meeting: Size = { width: 420, height: 480 };
await writeGif('onboarding/tiko', meeting, 30, (wave) =>
  [
    '<rect width="420" height="480" fill="#F1E8EA"/><circle cx="210" cy="270" r="170" fill="#E2DFFF"/>',
    medal('🏛️', 66, 130 + 8 * wave(), 84),
    medal('🎨', 350, 118 + 8 * wave(0.25), 76),
    medal('❤️', 372, 286 + 8 * wave(0.5), 68),
    medal('🚀', 46, 300 + 8 * wave(0.75), 72),
    `<clipPath id="window"><path d="M0 0H420V270A170 170 0 0 1 40 270V0z"/></clipPath>`,
    `<g clip-path="url(#window)">${tiko(210, 302 + 5 * wave(0.1), 340, { turn: 3 * wave() })}</g>`,
  ].join(''),
);

const screen: Size = { width: 300, height: 650 };
await writeGif('onboarding/notifications', screen, 24, (wave) =>
  [
    filled(screen, ['#503EF1', '#503EF1']),
    stars(screen, 16, '#987DFF', 0.03),
    place('🔔', 150, 300, 150, { turn: 14 * wave() }),
    place('💌', 62, 190 + 7 * wave(0.3), 64, { turn: -10 }),
    place('🎓', 240, 200 + 7 * wave(0.6), 68, { turn: 8 }),
    place('🏛️', 70, 430 + 7 * wave(0.8), 66),
    place('⭐', 238, 424 + 7 * wave(0.1), 58),
  ].join(''),
);

// ── Vector animations ──────────────────────────────────────────────────────────────────────────────────────

type Key = [frame: number, value: number | number[]];
/**
 * A number or a plain list stands still; a list of keys moves from one frame's value to the next.
 */
type Motion = number | number[] | Key[];
type Movement = { position?: Motion; turn?: Motion; scale?: Motion; opacity?: Motion };

/**
 * The first element decides: [195, 102] starts with a number and is a fixed point, while [[0, 80],
 * [22, 108]] starts with a key.
 */
const isMoving = (motion: Motion): motion is Key[] => Array.isArray(motion) && Array.isArray(motion[0]);
const list = (value: number | number[]) => (Array.isArray(value) ? value : [value]);

/** Slow at both ends of each step, like everything that swings. */
function property(motion: Motion) {
  if (!isMoving(motion)) return { a: 0, k: motion };
  // Handles with `y` 0 on leaving and 1 on arriving make the speed zero at every key, so a
  // movement that passes through a key halts there. Use `steady` where that would show.
  const ease = { i: { x: [0.55], y: [1] }, o: { x: [0.45], y: [0] } };
  return { a: 1, k: motion.map(([t, value]) => ({ t, s: list(value), ...ease })) };
}

/**
 * The handles lie on the diagonal, so the value changes evenly between keys. It takes keys only,
 * never a fixed value.
 */
function steady(motion: Key[]) {
  const line = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
  return { a: 1, k: motion.map(([t, value]) => ({ t, s: list(value), ...line })) };
}

/**
 * `anchor` is the point of the layer that lies on `position` and that it turns and grows around.
 */
function transform({ position = [0, 0], turn = 0, scale = 100, opacity = 100 }: Movement, anchor = [0, 0]) {
  // Scale needs a value for each axis: 62 becomes [62, 62], and the key [22, 108] becomes [22,
  // [108, 108]]. Only single numbers work here, as `Number` of a longer list is NaN.
  const both = (motion: Motion): Motion =>
    isMoving(motion) ? motion.map(([t, s]): Key => [t, [Number(s), Number(s)]]) : [Number(motion), Number(motion)];
  return {
    a: property(anchor),
    p: property(position),
    r: property(turn),
    s: property(both(scale)),
    o: property(opacity),
  };
}

type Layer = Record<string, unknown>;
type Animation = {
  size: Size;
  frames: number;
  layers: Layer[];
  pictures?: Record<string, { size: Size; svg: string }>;
};

/** Layers stand front to back. */
async function writeAnimation(name: string, { size, frames, layers, pictures = {} }: Animation) {
  const assets = [];
  // Every picture is embedded as a data URI, so the JSON needs no files beside it. The key becomes
  // the asset's id, which an image layer must repeat as its `refId`.
  for (const [id, { size: own, svg }] of Object.entries(pictures)) {
    const png = await (await render(svg)).png({ palette: true, quality: 85, effort: 10 }).toBuffer();
    assets.push({ id, w: own.width, h: own.height, e: 1, u: '', p: `data:image/png;base64,${png.toString('base64')}` });
  }
  // At 30 frames a second, 45 frames last 1.5 seconds and 120 last 4. Each layer is spread last,
  // so it can override any of these defaults, such as its first and last frame.
  const animation = {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: frames,
    w: size.width,
    h: size.height,
    nm: name,
    ddd: 0,
    assets,
    layers: layers.map((layer, i) => ({ ddd: 0, ind: i + 1, sr: 1, ao: 0, ip: 0, op: frames, st: 0, bm: 0, ...layer })),
  };
  writeFileSync(`${root}assets/animations/${name}.json`, `${JSON.stringify(animation)}\n`);
}

/**
 * The anchor is the picture's middle unless another is given. The size must be that of the asset,
 * or the middle lands elsewhere.
 */
const image = (id: string, { width, height }: Size, movement: Movement, anchor = [width / 2, height / 2]): Layer => ({
  ty: 2,
  nm: id,
  refId: id,
  ks: transform(movement, anchor),
});

/**
 * The group closes with a transform of its own that changes nothing; the movement belongs to the
 * layer around it.
 */
const shapes = (name: string, movement: Movement, ...items: unknown[]): Layer => ({
  ty: 4,
  nm: name,
  ks: transform(movement),
  shapes: [{ ty: 'gr', it: [...items, { ty: 'tr', ...transform({}) }] }],
});

/**
 * Channels run from 0 to 1 with a full alpha at the end: '#FFA37A' becomes [1, 0.639, 0.478, 1].
 */
const rgb = (hex: string) =>
  [1, 3, 5].map((at) => Number((Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3))).concat(1);
const fill = (color: string, opacity = 100) => ({ ty: 'fl', c: property(rgb(color)), o: property(opacity), r: 1 });
const stroke = (color: string, width: number) => ({
  ty: 'st',
  c: property(rgb(color)),
  o: property(100),
  w: property(width),
  lc: 2,
  lj: 2,
});
/**
 * The size is the diameter. A circle of 112 with a line of 12 reaches 124 across, which fits the
 * spinner's sheet of 160.
 */
const circle = (size: number) => ({ ty: 'el', p: property([0, 0]), s: property([size, size]) });
/** The brand's star: four points with hollow sides. */
const fourPoints = (radius: number) => ({
  ty: 'sr',
  sy: 1,
  d: 1,
  pt: property(4),
  p: property([0, 0]),
  r: property(0),
  ir: property(radius * 0.34),
  is: property(-20),
  or: property(radius),
  os: property(0),
});

// An arc runs round the star; the ring never stops, so it turns at a steady pace.
await writeAnimation('spinner', {
  size: { width: 160, height: 160 },
  frames: 45,
  layers: [
    shapes(
      'star',
      {
        position: [80, 80],
        scale: [
          [0, 80],
          [22, 108],
          [45, 80],
        ],
        turn: [
          [0, 0],
          [45, 90],
        ],
      },
      fourPoints(30),
      fill('#FFA37A'),
    ),
    {
      ...shapes(
        'arc',
        {},
        circle(112),
        {
          ty: 'tm',
          s: property([
            [0, 2],
            [22, 30],
            [45, 2],
          ]),
          e: property([
            [0, 32],
            [22, 92],
            [45, 32],
          ]),
          o: property(0),
          m: 1,
        },
        stroke('#503EF1', 12),
      ),
      ks: {
        ...transform({ position: [80, 80] }),
        r: steady([
          [0, 0],
          [45, 360],
        ]),
      },
    },
    shapes('track', { position: [80, 80] }, circle(112), stroke('#E2DFFF', 12)),
  ],
});

const picture = (size: number, svg: string) => ({
  size: { width: size, height: size },
  svg: sheet({ width: size, height: size }, svg),
});
const pictures = {
  tiko: picture(300, tiko(150, 156, 280)),
  university: picture(110, medal('🏛️', 55, 52, 92)),
  heart: picture(110, medal('❤️', 55, 52, 92)),
  palette: picture(110, medal('🎨', 55, 52, 92)),
  rocket: picture(110, medal('🚀', 55, 52, 92)),
};

/** Rises and sinks once in a loop, beginning at its own point of the way. */
const float = (x: number, y: number, frames: number, start: number, way = 14): Key[] =>
  Array.from({ length: 9 }, (_, i): Key => {
    // Nine keys make eight equal steps, 11.25 frames each in a loop of 90. The last key repeats
    // the first because a whole wave has passed, so the loop closes without a jump.
    const t = (i * frames) / 8;
    return [t, [x, Number((y + way * Math.sin(2 * Math.PI * (i / 8 + start))).toFixed(1))]];
  });
/**
 * Replaces only the position, so the layer's scale and anchor stay. The nine points already trace
 * the wave, and easing between them would make the picture halt at each one.
 */
const drift = (layer: Layer, x: number, y: number, frames: number, start: number): Layer => ({
  ...layer,
  ks: { ...(layer.ks as object), p: steady(float(x, y, frames, start)) },
});

const small = { width: 110, height: 110 };
// The layers are built while the module runs, so constants such as `float` and `drift` must stand
// above this call. `ripple` may stand below it, because function declarations are hoisted.
await writeAnimation('tiko-searching', {
  size: { width: 400, height: 400 },
  frames: 90,
  pictures,
  layers: [
    image(
      'tiko',
      { width: 300, height: 300 },
      {
        position: [200, 400],
        turn: [
          [0, -4],
          [45, 4],
          [90, -4],
        ],
      },
      [150, 290],
    ),
    drift(image('university', small, { scale: 86 }), 62, 118, 90, 0),
    drift(image('heart', small, { scale: 74 }), 336, 108, 90, 0.25),
    drift(image('palette', small, { scale: 70 }), 40, 258, 90, 0.5),
    drift(image('rocket', small, { scale: 78 }), 360, 254, 90, 0.75),
    ...[0, 30, 60].map((start) => ripple(200, 230, start, 90)),
  ],
});

/** A ring that grows and fades; three of them follow each other round the loop. */
function ripple(x: number, y: number, start: number, frames: number): Layer {
  // `part` is how much of its life a ring has behind it: from 0 to 1 the scale goes from 130 to
  // 360 percent and the opacity from 22 to 0.
  const at = (part: number) => [130 + 230 * part, 22 * (1 - part)] as const;
  // A ring that starts later is cut by the loop's end, so it begins the loop where it ended. With
  // start 30 of 90, `rest` is 2/3: frames 0 and 90 both have scale 283 and opacity 7. It dies out
  // at frame 29 and is reborn small at 30. Start 0 needs no such cut, and its key at `start - 1`
  // would fall before the loop.
  const rest = (frames - start) / frames;
  const path = (pick: 0 | 1): Key[] =>
    start === 0
      ? [
          [0, at(0)[pick]],
          [frames, at(1)[pick]],
        ]
      : [
          [0, at(rest)[pick]],
          [start - 1, at(1)[pick]],
          [start, at(0)[pick]],
          [frames, at(rest)[pick]],
        ];
  // With a diameter of 100, the scale in percent is also the diameter on the sheet.
  const layer = shapes(`ring ${start}`, { position: [x, y] }, circle(100), fill('#FFFFFF'));
  const scale = path(0).map(([t, s]): Key => [t, [Number(s), Number(s)]]);
  return { ...layer, ks: { ...(layer.ks as object), s: steady(scale), o: steady(path(1)) } };
}

const notice = (emoji: string, title: string, line: string) => {
  // `arriving` repeats these numbers to find the card's middle, so the two must change together.
  const size = { width: 560, height: 170 };
  return {
    size,
    svg: sheet(
      size,
      card(24, 16, 512, 120, 34),
      `<rect x="44" y="36" width="80" height="80" rx="24" fill="#F1F6FF"/>`,
      place(emoji, 84, 76, 58),
      text(146, 70, title, { size: 29, weight: 700 }),
      text(146, 106, line, { size: 24, color: '#667085' }),
      pill(498, 40, 16, 16, '#FFA37A'),
    ),
  };
};
/**
 * Fades in while rising 46 to its place, rests, then leaves 24 further up. The card that starts at
 * 8 stands still from frame 22 to 106 and is invisible from 118, before the loop begins again.
 * `start + 14` must stay below `frames - 14`, or the keys would be out of order.
 */
const arriving = (id: string, y: number, start: number, frames: number): Layer =>
  image(
    id,
    { width: 560, height: 170 },
    {
      position: [
        [start, [195, y + 46]],
        [start + 14, [195, y]],
        [frames - 14, [195, y]],
        [frames, [195, y - 24]],
      ],
      opacity: [
        [start, 0],
        [start + 12, 100],
        [frames - 14, 100],
        [frames - 2, 0],
      ],
      scale: 62,
    },
  );

// The bell hangs from a point near its top, so its turns swing it in ever smaller steps until
// frame 46, and then it rests. The rings start a third of the loop apart, so one begins every 40
// frames.
await writeAnimation('notifications', {
  // room for the rings above the bell and for the last card on its way in
  size: { width: 390, height: 592 },
  frames: 120,
  pictures: {
    bell: { size: { width: 200, height: 200 }, svg: sheet({ width: 200, height: 200 }, place('🔔', 100, 100, 190)) },
    match: notice('🏛️', 'You have a new match!', 'Lakeside College, 94%'),
    deadline: notice('📅', 'Three days left', 'Your essay is almost ready'),
    scholarship: notice('🪙', 'A scholarship for you', 'Up to $5,000 a year'),
  },
  layers: [
    arriving('match', 318, 8, 120),
    arriving('deadline', 404, 26, 120),
    arriving('scholarship', 490, 44, 120),
    image(
      'bell',
      { width: 200, height: 200 },
      {
        position: [195, 102],
        scale: 82,
        turn: [
          [0, 0],
          [6, 16],
          [14, -14],
          [22, 11],
          [30, -8],
          [38, 4],
          [46, 0],
          [120, 0],
        ],
      },
      [100, 14],
    ),
    ...[0, 40, 80].map((start) => ripple(195, 184, start, 120)),
  ],
});
