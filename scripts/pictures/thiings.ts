/*
 * Builds a named set of small SVG pictures as strings of markup, most of them put together from
 * emoji by `place` and a few from shapes written out by hand. The table calls its helpers while
 * the module loads, so each picture's markup exists before anyone asks for it; `thiing` then only
 * looks a name up and hands the markup to `sheet`. That early call works because the helpers are
 * function declarations, which are hoisted: as `const` arrow functions they would throw at import.
 * SVG paints in document order, so the last part of a sum lies in front.
 */
import { gradient, place, sheet } from './drawing.ts';

/** An illustration that fills the sheet, or a small scene on 256 × 256. */
export const thiings: Record<string, string> = {
  'academic-term': place('📅', 118, 140, 216) + place('🎓', 178, 84, 150, { turn: 8, filter: 'nearShadow' }),
  'art-gallery': whole('🖼️'),
  'art-workshop': whole('🎨'),
  binoculars: binoculars(),
  'biology-class': whole('🔬'),
  'board-game-night': place('♟️', 92, 100, 190) + place('🎲', 164, 164, 158, { turn: 8, filter: 'nearShadow' }),
  briefcase: whole('💼'),
  calendar: whole('📅'),
  'career-pathways': place('🪜', 104, 122, 216) + place('💼', 178, 182, 132, { filter: 'nearShadow' }),
  chapel: whole('⛪'),
  'check-mark': whole('✅'),
  city: place('🏢', 92, 132, 190) + place('🏬', 170, 158, 170, { filter: 'nearShadow' }),
  'college-building':
    place('🌳', 46, 156, 130) +
    place('🌳', 212, 156, 130, { flip: true }) +
    place('🏛️', 128, 134, 206, { filter: 'nearShadow' }),
  'computer-science': whole('💻'),
  conservatory: place('🎼', 112, 108, 196, { turn: -6 }) + place('🎻', 160, 150, 190, { filter: 'nearShadow' }),
  'crystal-orb': whole('🔮'),
  'cumulus-cloud': place('☁️', 166, 98, 168, { filter: 'blue' }) + place('☁️', 112, 144, 216),
  'delete-icon': whole('🗑️'),
  'e-learning': place('🖥️', 124, 138, 226) + place('🎓', 176, 74, 132, { turn: 10, filter: 'nearShadow' }),
  email: whole('📧'),
  engineering: place('⚙️', 108, 108, 196) + place('🔧', 164, 164, 160, { filter: 'nearShadow' }),
  eraser: eraser(),
  farm:
    place('🌾', 66, 104, 150) +
    place('🌾', 206, 98, 120, { flip: true }) +
    place('🚜', 134, 156, 190, { filter: 'nearShadow' }),
  'female-presentor': whole('👩🏾‍🏫'),
  'fin-details-letter': place('✉️', 116, 146, 212) + place('💵', 170, 92, 138, { turn: -10, filter: 'nearShadow' }),
  'fin-details-loan-clipboard': place('📋', 108, 120, 226) + place('🪙', 186, 180, 122, { filter: 'nearShadow' }),
  flame: whole('🔥'),
  'football-helmet': footballHelmet(),
  'gap-year': place('🌍', 112, 142, 206) + place('✈️', 176, 82, 144, { filter: 'nearShadow' }),
  'golden-heart': whole('💛'),
  'graduation-cap': whole('🎓'),
  'group-of-people':
    place('👩🏾', 66, 102, 128) + place('👨🏻', 190, 102, 128) + place('🧑🏽', 128, 160, 156, { filter: 'nearShadow' }),
  'health-sciences': whole('🩺'),
  home: whole('🏠'),
  'housing-dorm': place('🏢', 118, 108, 206) + place('🛏️', 150, 182, 150, { filter: 'nearShadow' }),
  'housing-price-tag': place('🏠', 110, 122, 206) + place('🏷️', 184, 180, 136, { filter: 'nearShadow' }),
  'housing-quality': place('🏠', 110, 122, 206) + place('⭐', 188, 184, 126, { turn: 8, filter: 'nearShadow' }),
  'incandescent-light-bulb': whole('💡'),
  'job-application-form': place('📄', 106, 120, 226) + place('💼', 178, 180, 136, { filter: 'nearShadow' }),
  lifebuoy: whole('🛟'),
  'magnifying-glass': whole('🔍'),
  mailbox: whole('📫'),
  'map-pin': place('🗺️', 128, 164, 190) + place('📍', 134, 92, 180, { filter: 'nearShadow' }),
  message: message(),
  'mit-great-dome': place('⚪', 128, 92, 128, { filter: 'grey' }) + place('🏛️', 128, 148, 220),
  'money-bag': whole('💰'),
  'money-counter':
    place('💵', 122, 106, 196, { turn: -8 }) +
    place('🪙', 86, 186, 112, { filter: 'nearShadow' }) +
    place('🪙', 174, 180, 128, { filter: 'nearShadow' }),
  moon: whole('🌙'),
  pin: whole('📌'),
  'price-calculator': calculator(128, 128, 1),
  'puzzle-collection':
    place('🧩', 84, 90, 146, { turn: -14, filter: 'purple' }) +
    place('🧩', 176, 96, 138, { turn: 20, filter: 'orange' }) +
    place('🧩', 126, 172, 152, { turn: 4, filter: 'nearShadow' }),
  rain: whole('🌧️'),
  rainstorm: whole('⛈️'),
  rocketsled:
    place('🛷', 128, 158, 212, { flip: true }) + place('🚀', 126, 96, 176, { turn: 42, filter: 'nearShadow' }),
  rotc: place('🪖', 116, 112, 214) + place('🎖️', 188, 184, 120, { filter: 'nearShadow' }),
  'safety-barrier': whole('🚧'),
  school: whole('🏫'),
  scroll: whole('📜'),
  snowflake: whole('❄️'),
  stadium: whole('🏟️'),
  'stack-of-papers':
    place('📄', 156, 108, 200, { turn: 12 }) +
    place('📄', 128, 124, 204, { turn: 3 }) +
    place('📄', 102, 138, 208, { turn: -6, filter: 'nearShadow' }),
  'student-holding-papers':
    place('👨🏽‍🎓', 122, 122, 236) + place('📄', 184, 186, 110, { turn: 10, filter: 'nearShadow' }),
  sun: whole('☀️'),
  'sunny-day': whole('🌤️'),
  survey: place('📋', 108, 122, 226) + place('📊', 182, 180, 128, { filter: 'nearShadow' }),
  'tabletop-arcade-machine': arcadeMachine(),
  'test-booklet': whole('📝'),
  theatre: whole('🎭'),
  'to-do-list': place('📋', 108, 122, 226) + place('✅', 186, 184, 114, { filter: 'nearShadow' }),
  toolbox: whole('🧰'),
  'total-cost-calculator': calculator(106, 118, 0.9) + place('🪙', 184, 178, 128, { filter: 'nearShadow' }),
  'town-square': whole('🏘️'),
  'trade-schools': whole('🛠️'),
  'trail-map': place('🗺️', 118, 122, 216) + place('🧭', 184, 182, 124, { filter: 'nearShadow' }),
  'trivia-book': place('📘', 112, 128, 230) + place('❓', 182, 172, 142, { turn: 8, filter: 'nearShadow' }),
  'tuition-books': place('📚', 120, 118, 220) + place('💵', 174, 188, 124, { turn: -6, filter: 'nearShadow' }),
  university: whole('🏛️'),
  'university-of-bochum': place('🌲', 40, 178, 112) + place('🏬', 136, 124, 226) + place('🌳', 222, 186, 100),
  whistle: whistle(),
  'workforce-training': whole('👷🏽'),
  'x-mark': whole('❌'),
};

/**
 * The coordinates in the table and in the drawings are written for this size, with the centre at
 * 128, 128, so a change here alone would leave them off centre. It may stand below the table
 * because it is read only when `thiing` runs.
 */
const thiingSize = { width: 256, height: 256 };

/**
 * A name that the table doesn't have throws no error: `sheet` gets empty content instead.
 */
export function thiing(name: string) {
  return sheet(thiingSize, thiings[name] ?? '');
}

/**
 * Centre and size are those of the sheet: 128 is half of 256, so the emoji takes up its full
 * width.
 */
function whole(emoji: string) {
  return place(emoji, 128, 128, 256);
}

/** A chat bubble: the family's own speech balloon is too pale to stand on white. */
function message() {
  // The dots stand 38 apart, and the middle one at 122 sits close to the front bubble's centre at
  // 120. They are joined on last, or the bubbles would cover them.
  const dots = [84, 122, 160].map((x) => `<circle cx="${x}" cy="142" r="12" fill="#503EF1"/>`).join('');
  return (
    place('💬', 156, 100, 190, { flip: true, filter: 'purple' }) +
    place('💬', 120, 144, 226, { filter: 'nearShadow' }) +
    dots
  );
}

/**
 * Draws around the origin and then moves and scales the whole group, so that one drawing serves
 * both alone and beside a coin. At scale 1 around 128, 128 the body reaches from 42 to 214 across
 * and from 12 to 244 down; at 0.9 it is about 155 by 209, which leaves room at the lower right.
 */
function calculator(x: number, y: number, scale: number) {
  // Twelve keys in three rows of four, numbered from left to right and from top to bottom.
  const keys = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
    .map((i) => {
      // The remainder 3 marks the last column, so keys 3, 7 and 11 get the action colour. Both
      // names must match gradients defined below, since they end up in `url(#…)`.
      const color = i % 4 === 3 ? 'calculatorAction' : 'calculatorKey';
      // Steps of 35 and 38 leave gaps of 8 across and 10 down. Key 7 is in column 3 and row 1, at
      // x = -66 + 105 = 39 and y = -14 + 38 = 24; its right edge, 39 + 27 = 66, lines up with that
      // of the screen.
      return `<rect x="${-66 + (i % 4) * 35}" y="${-14 + Math.floor(i / 4) * 38}" width="27" height="28" rx="9" fill="url(#${color})"/>`;
    })
    .join('');
  // The group's transform moves first and scales second as written, so the scale works around the
  // calculator's own centre and doesn't shift its place on the sheet.
  return `<defs>${gradient('calculatorBody', ['#7F77A8', '#3D3565', '#2B2250'])}${gradient('calculatorKey', ['#FFFFFF', '#CFC7E8'])}${gradient('calculatorAction', ['#FFC56B', '#F0761B'])}${gradient('calculatorScreen', ['#8DEBFF', '#2FA8F5'], 'diagonal')}</defs>
    <g transform="translate(${x} ${y}) scale(${scale})">
      <rect x="-86" y="-116" width="172" height="232" rx="30" fill="url(#calculatorBody)"/>
      <rect x="-78" y="-110" width="156" height="214" rx="24" fill="#5B5190" opacity=".55"/>
      <rect x="-66" y="-94" width="132" height="60" rx="14" fill="url(#calculatorScreen)"/>
      <text x="54" y="-52" text-anchor="end" font-family="DM Sans" font-weight="700" font-size="38" fill="#123C7C">$123</text>
      ${keys}
    </g>`;
}

/**
 * Lies level around the origin and is tilted as a whole: a negative angle turns counterclockwise
 * in SVG, so the sleeve's end points up.
 */
function eraser() {
  // Depth comes from drawing each part twice. The shade reaches down to y = 60 and the pink only
  // to 40, which leaves a darker edge of 20; the sleeve's two paths end at the same 60 and 40, so
  // keep the four in step when one changes.
  return `<defs>${gradient('eraserPink', ['#FF9CB8', '#F0578A'])}${gradient('eraserSleeve', ['#7DB4FF', '#2D6CDB'])}${gradient('eraserShade', ['#D63C74', '#B02A60'])}</defs>
    <g transform="translate(128 132) rotate(-32)">
      <rect x="-106" y="-40" width="212" height="100" rx="26" fill="url(#eraserShade)"/>
      <rect x="-106" y="-54" width="212" height="94" rx="26" fill="url(#eraserPink)"/>
      <path d="M-14 -54h94a26 26 0 0 1 26 26v62a26 26 0 0 1 -26 26h-94z" fill="#1E4FA8"/>
      <path d="M-14 -54h94a26 26 0 0 1 26 26v42a26 26 0 0 1 -26 26h-94z" fill="url(#eraserSleeve)"/>
      <rect x="12" y="-54" width="16" height="94" fill="#FFFFFF" opacity=".85"/>
      <rect x="-92" y="-44" width="62" height="14" rx="7" fill="#FFFFFF" opacity=".45"/>
    </g>`;
}

/**
 * Works directly in the sheet's coordinates, without a group to move it, so it can't be placed
 * elsewhere or scaled like the calculator.
 */
function arcadeMachine() {
  // The side is 176 wide and the body in front of it 160, so 8 of the side show on the left and
  // right. The desk begins at the body's width, from 48 to 208, and widens to 32 and 224 to seem
  // nearer. The creature's centre, 128, 104, is also the screen's: 62 + 132 / 2 and 58 + 92 / 2.
  return `<defs>${gradient('arcadeBody', ['#8B7BFF', '#503EF1', '#3322B8'])}${gradient('arcadeSide', ['#3B2BC4', '#1D1280'])}${gradient('arcadeDesk', ['#FFB68D', '#FF824B'])}${gradient('arcadeScreen', ['#1B1464', '#3D2FA8'])}</defs>
    <path d="M58 14h140a18 18 0 0 1 18 18v192a18 18 0 0 1 -18 18h-140a18 18 0 0 1 -18 -18v-192a18 18 0 0 1 18 -18z" fill="url(#arcadeSide)"/>
    <path d="M66 8h124a18 18 0 0 1 18 18v196a18 18 0 0 1 -18 18h-124a18 18 0 0 1 -18 -18v-196a18 18 0 0 1 18 -18z" fill="url(#arcadeBody)"/>
    <rect x="62" y="20" width="132" height="28" rx="12" fill="#FFE08A"/>
    <text x="128" y="41" text-anchor="middle" font-family="Prompt" font-weight="700" font-size="20" fill="#3322B8">PLAY</text>
    <rect x="62" y="58" width="132" height="92" rx="16" fill="url(#arcadeScreen)"/>
    ${place('👾', 128, 104, 78)}
    <path d="M48 164h160l16 36a10 10 0 0 1 -9 14h-174a10 10 0 0 1 -9 -14z" fill="url(#arcadeDesk)"/>
    <circle cx="152" cy="188" r="11" fill="#FC5555"/><circle cx="182" cy="188" r="11" fill="#22CA94"/>
    <rect x="88" y="158" width="9" height="32" rx="4" fill="#2B2250"/><circle cx="92" cy="154" r="15" fill="#FC3D5D"/><circle cx="87" cy="149" r="5" fill="#FFFFFF" opacity=".6"/>`;
}

/**
 * Two equal barrels stand 60 to either side of the centre line: 128 - 60 = 68 and 128 + 60 = 188.
 */
function binoculars() {
  // Every x is relative to the barrel's middle, so both come out the same. The tube widens from 52
  // at the top to 84 at the bottom, and the eyepiece and the lens rim are painted after it to
  // cover its straight ends.
  const barrel = (x: number) => `
    <path d="M${x - 26} 40h52l16 128h-84z" fill="url(#binocularsBarrel)"/>
    <rect x="${x - 32}" y="22" width="64" height="32" rx="14" fill="url(#binocularsRubber)"/>
    <ellipse cx="${x}" cy="186" rx="54" ry="50" fill="url(#binocularsRubber)"/>
    <ellipse cx="${x}" cy="190" rx="40" ry="37" fill="url(#binocularsLens)"/>
    <path d="M${x - 24} 184a26 24 0 0 1 22 -20" fill="none" stroke="#FFFFFF" stroke-width="9" stroke-linecap="round" opacity=".8"/>`;
  // The gradients are defined once out here, because inside `barrel` their ids would occur twice.
  // The bridge comes before the barrels, so they lie over it where they meet.
  return `<defs>${gradient('binocularsBarrel', ['#8F88C2', '#5D5490', '#8F88C2'], 'across')}${gradient('binocularsRubber', ['#5A4F8C', '#2B2250'])}${gradient('binocularsLens', ['#9BEAFF', '#2E8CF0'], 'diagonal')}</defs>
    <rect x="100" y="74" width="56" height="52" rx="12" fill="url(#binocularsRubber)"/><rect x="116" y="56" width="24" height="40" rx="10" fill="#FFA33A"/>
    ${barrel(68)}${barrel(188)}`;
}

/**
 * The round chamber and the mouthpiece are one path, closed by a large arc of radius 76 whose
 * centre is near 94, 136; the dark opening and the ball are set around that point.
 */
function whistle() {
  // The ring comes first so that the body hides the part behind it. The dark path is the body's
  // own outline 8 lower, 74 instead of 66, and shows as a lower edge; a change to one outline
  // belongs in both.
  return `<defs>${gradient('whistleBody', ['#FF7A92', '#F0325A', '#C41745'])}${gradient('whistleRing', ['#E6DFF5', '#9A90B8'])}</defs>
    <circle cx="46" cy="70" r="22" fill="none" stroke="url(#whistleRing)" stroke-width="12"/>
    <path d="M64 74H226a18 18 0 0 1 18 18v34a14 14 0 0 1 -12 14l-62 9a76 76 0 1 1 -106 -75z" fill="#A01038"/>
    <path d="M64 66H226a18 18 0 0 1 18 18v34a14 14 0 0 1 -12 14l-62 9a76 76 0 1 1 -106 -75z" fill="url(#whistleBody)"/>
    <circle cx="96" cy="140" r="42" fill="#B3123F"/><circle cx="96" cy="144" r="36" fill="#7D0A2B"/>
    <circle cx="106" cy="154" r="18" fill="#FFC56B"/><circle cx="100" cy="148" r="6" fill="#FFFFFF" opacity=".7"/>
    <path d="M150 66h34l-8 30h-34z" fill="#7D0A2B"/>
    <path d="M196 80h28" stroke="#FFFFFF" stroke-width="8" stroke-linecap="round" opacity=".6"/>`;
}

/**
 * Faces right: the shell's front edge is cut back to about x = 155, and the face guard starts
 * there.
 */
function footballHelmet() {
  // The guard comes last, over the shell. Its group holds the stroke settings for all bars. The
  // upright runs from 204, 150 to 199, 224, which are the heights of the outer bar's top and
  // bottom, so it meets both.
  return `<defs>${gradient('helmetShell', ['#9C8CFF', '#503EF1', '#2A1BA8'])}${gradient('helmetBar', ['#C9C2E6', '#8379AC'])}</defs>
    <path d="M20 132C18 62 68 16 130 16c56 0 94 36 100 84 1 10 -5 16 -14 17l-38 5c-18 3 -27 14 -23 30l12 46c4 16 -6 28 -22 28H78C44 226 22 180 20 132z" fill="url(#helmetShell)"/>
    <path d="M104 18c50 -8 96 14 116 54l-30 5c-18 -30 -46 -50 -86 -59z" fill="#FFFFFF" opacity=".92"/>
    <circle cx="100" cy="146" r="20" fill="#2A1BA8"/><circle cx="100" cy="146" r="10" fill="#12085F"/>
    <path d="M54 70c12 -15 26 -24 42 -29" fill="none" stroke="#FFFFFF" stroke-width="11" stroke-linecap="round" opacity=".5"/>
    <g fill="none" stroke="url(#helmetBar)" stroke-width="12" stroke-linecap="round" stroke-linejoin="round">
      <path d="M156 150h72q14 0 13 13l-6 44q-2 17 -19 17h-54"/><path d="M164 186h72"/><path d="M204 150l-5 74"/>
    </g>`;
}
