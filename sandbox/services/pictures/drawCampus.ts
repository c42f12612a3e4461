/*
 * Draws a school's campus as SVG text. One of five scenes is chosen with its light, and the layers
 * are laid from back to front, since later shapes cover earlier ones: sky, stars, sun, clouds,
 * surroundings, lawn, scene. Small helpers return pieces of markup that are joined as text. One
 * Random is passed through the layers, so the order of its calls is part of the picture: one more
 * draw early on shifts those after it.
 */
import { Random } from '../../demo/Random.ts';
import type { School } from '../../demo/schools.ts';

const size = 1080;
/**
 * The y at which the lawn begins; buildings stand on it, and trees in front stand lower.
 */
const ground = 760;

type Light = {
  sky: [string, string, string];
  sun: string;
  grass: [string, string];
  wall: string;
  glass: string;
  far: string;
};

const lights: Record<'morning' | 'golden' | 'evening', Light> = {
  morning: {
    sky: ['#7DC4F5', '#BFE3FB', '#FFF4DC'],
    sun: '#FFFDF2',
    grass: ['#8CCB6A', '#4E9A4B'],
    wall: '#F3E3CC',
    glass: '#9CC9E6',
    far: '#8FB8D6',
  },
  golden: {
    sky: ['#6D7BD8', '#F7A48B', '#FFE0A8'],
    sun: '#FFF1C4',
    grass: ['#9DBB5B', '#55803B'],
    wall: '#F0C9A0',
    glass: '#FFD98A',
    far: '#9A86B8',
  },
  evening: {
    sky: ['#171A4A', '#3D3A86', '#C06A9B'],
    sun: '#F4F1FF',
    grass: ['#3E6B5C', '#1F3F41'],
    wall: '#8A7BA8',
    glass: '#FFD873',
    far: '#4B4687',
  },
};

const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const circle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;
const shape = (points: string, fill: string, opacity = 1) =>
  `<path d="${points}" fill="${fill}" opacity="${opacity}"/>`;
/**
 * Runs draw from index 0 upwards, which keeps random draws inside it in a fixed order.
 */
const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** One of five views of a school's campus, in its colors and surroundings; the same every time. */
export function drawCampus(school: School, number: number): string {
  const random = new Random(`${school.inunId} view ${number}`);
  const [primary, secondary] = school.entry.colors;
  // Numbers count from 1 and wrap: 1 and 6 both give view 0, though with different seeds.
  const view = (number - 1) % 5;
  const light = lights[(['golden', 'morning', 'golden', 'morning', 'evening'] as const)[view] ?? 'morning'];
  // An even id has the hall in the first view and the tower in the evening, an odd one the other
  // way round, so each school shows both.
  const isHall = school.inunId % 2 === 0;
  // Functions, so that only the chosen scene is drawn, and only after the layers behind it have
  // taken their random numbers.
  const scenes = [
    () => (isHall ? hall(light, primary, secondary) : tower(light, primary, secondary)),
    () => quad(light, primary, random),
    () => library(light, primary, secondary),
    () => field(primary, secondary),
    () => (isHall ? tower(light, primary, secondary) : hall(light, primary, secondary)),
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">
    <defs>
      <linearGradient id="sky" x2="0" y2="1">${light.sky.map((color, i) => `<stop offset="${i / 2}" stop-color="${color}"/>`).join('')}</linearGradient>
      <linearGradient id="grass" x2="0" y2="1"><stop stop-color="${light.grass[0]}"/><stop offset="1" stop-color="${light.grass[1]}"/></linearGradient>
      <linearGradient id="shade" x2="1" y2="0"><stop stop-color="#fff" stop-opacity=".18"/><stop offset="1" stop-color="#2A1B4A" stop-opacity=".22"/></linearGradient>
    </defs>
    ${rect(0, 0, size, size, 'url(#sky)')}
    ${view === 4 ? times(40, () => circle(random.between(0, size), random.between(0, 420), random.between(1, 3), '#fff', 0.8)) : ''}
    ${sun(light, random)}
    ${view === 4 ? '' : times(3, (i) => cloud(120 + i * 330 + random.between(-60, 60), 130 + random.between(0, 150), random.share(0.7, 1.3)))}
    ${surroundings(school, light, random)}
    ${rect(0, ground, size, size - ground, 'url(#grass)')}
    ${scenes[view]?.() ?? ''}
  </svg>`;
}

function sun(light: Light, random: Random): string {
  const x = random.between(180, 900);
  return circle(x, 300, 150, light.sun, 0.25) + circle(x, 300, 70, light.sun, 0.95);
}

/**
 * The opacity is on the group, so the overlaps of the circles don't show.
 */
const cloud = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})" opacity=".75">${circle(0, 0, 34, '#fff')}${circle(40, -16, 44, '#fff')}${circle(86, 0, 36, '#fff')}${rect(-20, 0, 130, 34, '#fff', 17)}</g>`;

/** Mountains, hills or a skyline, as the school's setting says. */
function surroundings({ entry }: School, light: Light, random: Random): string {
  if (entry.setting === 'urban') {
    // Sixteen blocks, 70 apart and 62 wide, run from -10 to 1102 and so pass both edges.
    return times(16, (i) => {
      const height = random.between(130, 400);
      const x = i * 70 - 10;
      // One row fewer than would fit keeps the lowest windows off the ground: a height of 400
      // gives 11 - 1 = 10 rows, the last ending 64 above it.
      const windows = times(Math.floor(height / 34) - 1, (row) =>
        times(3, (column) =>
          random.chance(0.5) ? rect(x + 10 + column * 17, ground - height + 16 + row * 34, 9, 14, light.glass) : '',
        ),
      );
      return `<g opacity=".55">${rect(x, ground - height, 62, height, light.far, 4)}${windows}</g>`;
    });
  }
  const peaks = entry.setting === 'rural' ? 330 : 150;
  // Each curve is pulled up towards a random peak and ends near the base. The last one starts at
  // 1080 and ends at 1260, so the closing edge lies outside the picture.
  const ridge = (base: number, opacity: number) => {
    let path = `M0 ${ground}`;
    for (let x = 0; x <= size; x += 180) {
      path += ` Q${x + 45} ${base - random.between(0, peaks)} ${x + 180} ${base + random.between(-30, 30)}`;
    }
    return shape(`${path} V${ground} Z`, light.far, opacity);
  };
  return ridge(610, 0.45) + ridge(690, 0.7);
}

/**
 * The point x, y is the foot of the trunk, and scaling works from there, so a tree of any size
 * stays on its spot. Its top is 214 above the foot at scale 1 and 321 at 1.5.
 */
function tree(x: number, y: number, scale: number, green = '#3F8F52'): string {
  return `<g transform="translate(${x} ${y}) scale(${scale})">
    ${`<ellipse cx="0" cy="4" rx="62" ry="12" fill="#1B2B2B" opacity=".18"/>`}
    ${rect(-9, -90, 18, 94, '#7A5236', 6)}
    ${circle(-34, -116, 42, green)}${circle(34, -116, 42, green)}${circle(0, -160, 54, green)}${circle(0, -112, 46, green)}
    ${circle(-16, -176, 22, '#fff', 0.16)}</g>`;
}

/**
 * These are half widths, not sides: path(70, 300) spans 470 to 610 where the lawn begins and 240
 * to 840 at the bottom edge.
 */
const path = (left: number, right: number) =>
  shape(
    `M${540 - left} ${ground} L${540 + left} ${ground} L${540 + right} ${size} L${540 - right} ${size} Z`,
    '#F6E7CE',
    0.9,
  );

/**
 * The gap is the step from one window to the next: 54 leaves 20 between windows 34 wide. Each has
 * a round top, and a second, square piece flattens its lower end.
 */
function windows(x: number, y: number, columns: number, rows: number, gap: number, light: Light): string {
  return times(rows, (row) =>
    times(
      columns,
      (column) =>
        rect(x + column * gap, y + row * 88, 34, 56, light.glass, 17) +
        rect(x + column * gap, y + row * 88 + 26, 34, 30, light.glass),
    ),
  );
}

const banner = (x: number, y: number, primary: string, secondary: string) =>
  rect(x, y, 30, 92, primary) +
  shape(`M${x} ${y + 92} l15 -14 l15 14 z`, primary) +
  circle(x + 15, y + 34, 9, secondary);

/** A hall with columns and a dome. */
function hall(light: Light, primary: string, secondary: string): string {
  // The wings come first, so that dome, gable and columns cover their middle. The left windows end
  // at 140 + 4 * 54 + 34 = 390, just where the middle block begins. The shade goes over the front
  // before the trees, which therefore stay bright.
  return `${path(70, 300)}
    ${rect(110, 520, 860, 240, light.wall, 6)}${windows(140, 560, 5, 2, 54, light)}${windows(690, 560, 5, 2, 54, light)}
    ${rect(100, 500, 880, 26, primary, 6)}
    ${shape('M440 360 a100 100 0 0 1 200 0 z', primary)}${rect(532, 214, 16, 52, secondary, 8)}
    ${rect(430, 356, 220, 60, light.wall)}
    ${shape('M380 470 L540 400 L700 470 Z', primary)}${circle(540, 448, 13, secondary)}
    ${rect(390, 468, 300, 292, light.wall)}${times(6, (i) => rect(402 + i * 51, 478, 22, 282, '#FFF8EC', 8))}
    ${rect(505, 640, 70, 120, primary, 34)}
    ${rect(360, 740, 360, 22, '#FFF3DF', 4)}${rect(330, 758, 420, 22, '#EAD9BC', 4)}
    ${banner(420, 540, primary, secondary)}${banner(630, 540, primary, secondary)}
    ${rect(110, 500, 860, 260, 'url(#shade)')}
    ${tree(120, 820, 1.5)}${tree(970, 830, 1.6)}${tree(20, 940, 2)}${tree(1070, 950, 2.1)}`;
}

/** A clock tower between two wings. */
function tower(light: Light, primary: string, secondary: string): string {
  // The tower is drawn after the wings' roofs and covers their inner ends. The hands meet in the
  // middle of the clock, at 540, 410, and show three o'clock.
  return `${path(60, 260)}
    ${rect(90, 560, 380, 200, light.wall, 6)}${rect(610, 560, 380, 200, light.wall, 6)}
    ${shape('M70 565 L140 490 H440 L490 565 Z', primary)}${shape('M590 565 L640 490 H940 L1010 565 Z', primary)}
    ${windows(120, 600, 6, 1, 58, light)}${windows(640, 600, 6, 1, 58, light)}
    ${rect(460, 330, 160, 430, light.wall, 4)}${shape('M440 335 L540 170 L640 335 Z', primary)}${rect(536, 120, 8, 60, secondary)}
    ${shape('M544 122 l46 16 l-46 16 z', secondary)}
    ${circle(540, 410, 46, '#FFF8EC')}${circle(540, 410, 38, '#fff')}${rect(537, 380, 6, 32, primary, 3)}${rect(537, 407, 24, 6, primary, 3)}
    ${windows(494, 490, 2, 1, 58, light)}${rect(500, 650, 80, 110, primary, 40)}
    ${rect(90, 490, 900, 270, 'url(#shade)')}
    ${tree(210, 850, 1.7, '#4E9C5A')}${tree(880, 850, 1.8)}${tree(30, 960, 2.2)}${tree(1050, 970, 2.2, '#4E9C5A')}`;
}

/** Lawn, trees and people who have time. */
function quad(light: Light, primary: string, random: Random): string {
  const person = (x: number, y: number, color: string) =>
    `${circle(x, y - 58, 13, '#8D5A3B')}${rect(x - 15, y - 44, 30, 40, color, 12)}${rect(x - 12, y - 10, 10, 26, '#2B2F4A', 4)}${rect(x + 3, y - 10, 10, 26, '#2B2F4A', 4)}`;
  // Three of the five trees stand at 90 to 210, and the last two move 560 to the right, to 830 and
  // 890, which keeps the path in the middle free.
  return `${rect(60, 600, 300, 160, light.wall, 6)}${shape('M40 605 L100 545 H320 L380 605 Z', primary)}${windows(90, 640, 5, 1, 52, light)}
    ${rect(720, 570, 330, 190, light.wall, 6)}${shape('M700 575 L760 510 H1010 L1070 575 Z', primary)}${windows(750, 610, 6, 1, 50, light)}
    ${path(46, 380)}
    ${times(5, (i) => tree(90 + i * 60 - (i > 2 ? -560 : 0), 800 + random.between(0, 40), random.share(1, 1.5), i % 2 ? '#5AA564' : '#3F8F52'))}
    ${person(470, 900, primary)}${person(520, 905, '#F2B84B')}${person(720, 860, '#FFFFFF')}${person(330, 980, '#E57373')}
    ${tree(40, 1010, 2.3)}${tree(1050, 1000, 2.4)}`;
}

/** High windows and broad steps. */
function library(light: Light, primary: string, secondary: string): string {
  // Each of the five steps reaches 28 further on both sides and lies 30 lower than the one before,
  // but is 32 high, so no gap shows. The lowest spans 8 to 1072.
  return `${rect(120, 330, 840, 430, light.wall, 8)}${rect(100, 300, 880, 44, primary, 8)}
    ${times(5, (i) => rect(170 + i * 155, 420, 110, 260, '#FFF8EC', 55) + rect(182 + i * 155, 434, 86, 236, light.glass, 43) + rect(222 + i * 155, 434, 6, 236, '#FFF8EC') + rect(182 + i * 155, 560, 86, 6, '#FFF8EC'))}
    ${rect(120, 700, 840, 16, primary)}
    ${times(5, (i) => rect(120 - i * 28, 740 + i * 30, 840 + i * 56, 32, i % 2 ? '#EADBC2' : '#F7EBD7', 4))}
    ${banner(130, 380, primary, secondary)}${banner(920, 380, primary, secondary)}
    ${rect(120, 300, 840, 420, 'url(#shade)')}
    ${tree(40, 900, 1.9)}${tree(1050, 910, 2)}`;
}

/** Game day. */
function field(primary: string, secondary: string): string {
  // Seeded with the color, as no Random is passed in, so the crowd doesn't depend on the number of
  // the view.
  const crowd = new Random(primary);
  // Every other row of the crowd moves by 9, about half the distance of 19 between heads. The
  // eight stripes of the field are 98 wide at the far edge and 200 at the bottom, which gives
  // depth, and each begins where the one before ends.
  return `${shape('M40 760 L120 520 H960 L1040 760 Z', '#6B7280')}
    ${times(7, (row) => times(44, (i) => circle(130 + i * 19 + (row % 2) * 9 - row * 4, 548 + row * 28, 8, crowd.pick([primary, primary, secondary, '#FFFFFF', '#F2C9A0']))))}
    ${times(2, (i) => rect(90 + i * 890, 260, 12, 500, '#4B5563') + rect(50 + i * 890, 230, 92, 44, '#F9FAFB', 6))}
    ${times(8, (i) => shape(`M${-260 + i * 200} ${size} L${150 + i * 98} ${ground} L${248 + i * 98} ${ground} L${-60 + i * 200} ${size} Z`, i % 2 ? '#4FA457' : '#5FB866'))}
    ${`<ellipse cx="540" cy="905" rx="190" ry="62" fill="none" stroke="#fff" stroke-width="9" opacity=".85"/>`}
    ${rect(0, ground, size, 10, primary)}${times(6, (i) => shape(`M${140 + i * 150} 520 v-70 l60 20 l-60 20 z`, i % 2 ? secondary : primary))}`;
}
