/**
 * Draws the map of the US states for the region picker: few points, one decimal, so that a phone draws it at once.
 *
 *   npx node scripts/pictures/usMap.ts
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { geoPath } from 'd3-geo';
import { feature, merge } from 'topojson-client';
import type { GeometryCollection, MultiPolygon, Polygon, Topology } from 'topojson-specification';
import { DEFAULT_MAP_OPTIONS, type RegionName } from '../../src/inputs/regions/StateMapOption.ts';
import { states } from '../../src/inputs/regions/states.ts';

type Point = [x: number, y: number];
type Ring = Point[];
type Atlas = Topology<{ states: GeometryCollection<{ name: string }> }>;
type Shape = Polygon<{ name: string }> | MultiPolygon<{ name: string }>;

const root = fileURLToPath(new URL('../../', import.meta.url));
const atlas: Atlas = JSON.parse(readFileSync(`${root}node_modules/us-atlas/states-albers-10m.json`, 'utf8'));

/** The drawing's size, less the place that its shapes are moved by and the frame around them. */
const MAP = { width: 323.58 - 2 * 2.64, height: 202.8 - 2 * 0.05, margin: 1 };
/** How far a border may leave its true course, and the least size of an island, in units of the drawing. */
const TOLERANCE = 0.25;
const LEAST_ISLAND = 0.8;
const FRAME_WIDTH = 1.1;

// Neighbours share their borders, so a border is thinned out once and stays the same on both sides.
const { transform, arcs } = atlas;
const [scaleX, scaleY] = transform?.scale ?? [1, 1];
const [startX, startY] = transform?.translate ?? [0, 0];
const trueArcs = arcs.map((arc) => {
  let [x, y] = [0, 0];
  return arc.map(([dx = 0, dy = 0]): Point => {
    x += dx;
    y += dy;
    return [x * scaleX + startX, y * scaleY + startY];
  });
});
const trueMap: Atlas = { ...atlas, transform: undefined, arcs: trueArcs };
const [[left, top], [right, bottom]] = geoPath().bounds(feature(trueMap, trueMap.objects.states));
const scale = Math.min((MAP.width - 2 * MAP.margin) / (right - left), (MAP.height - 2 * MAP.margin) / (bottom - top));
const offset = [(MAP.width - scale * (right - left)) / 2, (MAP.height - scale * (bottom - top)) / 2] as const;
const map: Atlas = {
  ...trueMap,
  arcs: trueArcs.map((arc) =>
    thinOut(arc.map(([x, y]) => [(x - left) * scale + offset[0], (y - top) * scale + offset[1]])),
  ),
};

/** Leaves out every point that lies close to the line between its neighbours (Douglas and Peucker). */
function thinOut(line: Ring): Ring {
  const first = line[0];
  const last = line.at(-1);
  if (line.length < 3 || !first || !last) return line;
  let farthest = 0;
  let distance = 0;
  const [dx, dy] = [last[0] - first[0], last[1] - first[1]];
  const length = Math.hypot(dx, dy);
  line.forEach(([x, y], i) => {
    // a closed line has no direction of its own
    const away =
      length < 1e-6
        ? Math.hypot(x - first[0], y - first[1])
        : Math.abs(dy * (x - first[0]) - dx * (y - first[1])) / length;
    if (away > distance) [farthest, distance] = [i, away];
  });
  if (distance <= TOLERANCE) return [first, last];
  return [...thinOut(line.slice(0, farthest + 1)).slice(0, -1), ...thinOut(line.slice(farthest))];
}

function area(ring: Ring): number {
  const twice = ring.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = ring[(i + 1) % ring.length] ?? [x, y];
    return sum + x * nextY - nextX * y;
  }, 0);
  return Math.abs(twice / 2);
}

/** The outlines worth drawing: the largest one, and what is not too small to see. */
function outlines(shapes: Shape[]): Ring[] {
  const rings = merge(map, shapes).coordinates.flat() as Ring[];
  const sizes = rings.map(area);
  return rings.filter(
    (ring, i) => ring.length > 3 && ((sizes[i] ?? 0) >= LEAST_ISLAND || sizes[i] === Math.max(...sizes)),
  );
}

const short = (value: number) => String(Math.round(value) / 10).replace(/^(-?)0\./, '$1.');

function toPath(rings: Ring[]): string {
  return rings
    .map((ring) => {
      // steps between rounded points: their errors don't add up
      let [lastX, lastY] = [0, 0];
      const steps = ring.slice(0, -1).map(([x, y]) => {
        const [nextX, nextY] = [Math.round(x * 10), Math.round(y * 10)];
        const step = `${short(nextX - lastX)} ${short(nextY - lastY)}`;
        [lastX, lastY] = [nextX, nextY];
        return step;
      });
      const [start, ...lines] = steps.filter((step, i) => i === 0 || step !== '0 0');
      return `M${start}l${lines.join(' ')}z`.replace(/ -/g, '-');
    })
    .join('');
}

const require = createRequire(import.meta.url);
const kitFile = require.resolve('canvaskit-wasm/bin/full/canvaskit.js');
const kit = await require(kitFile)({ locateFile: (file: string) => `${dirname(kitFile)}/${file}` });

/** The line along the outlines as a shape of its own: an outer and an inner edge. */
function frame(rings: Ring[]): Ring[] {
  const line = kit.Path.MakeFromSVGString(toPath(rings)).makeStroked({
    width: FRAME_WIDTH,
    join: kit.StrokeJoin.Bevel,
  });
  const edges: Ring[] = [];
  // united with itself it has no overlaps left
  const commands: Float32Array = kit.Path.MakeFromOp(line, line, kit.PathOp.Union).toCmds();
  for (let i = 0; i < commands.length; ) {
    const verb = commands[i];
    if (verb === kit.MOVE_VERB) edges.push([]);
    if (verb === kit.CLOSE_VERB) i += 1;
    else {
      edges.at(-1)?.push([commands[i + 1] ?? 0, commands[i + 2] ?? 0]);
      i += 3;
    }
  }
  return edges.map((edge) => [...edge, edge[0] as Point]).filter((edge) => area(edge) > 0.05);
}

const names = new Map(states.map(({ name, abbreviation }) => [abbreviation, name]));

function shapeOf(code: string): Shape {
  const shapes = map.objects.states.geometries as Shape[];
  const shape = shapes.find(({ properties }) => properties?.name === names.get(code));
  if (!shape) throw new Error(`The atlas has no ${code}`);
  return shape;
}

const drawing: Partial<Record<RegionName, { states: Record<string, string>; outline: string; box: number[] }>> = {};
for (const [region, options] of Map.groupBy(DEFAULT_MAP_OPTIONS, (option) => option.region)) {
  // the capital's district is too small for a shape that can be seen or pressed
  const codes = options.map(({ name }) => name).filter((name) => name !== 'DC');
  const border = outlines(codes.map(shapeOf));
  const xs = border.flat().map(([x]) => x);
  const ys = border.flat().map(([, y]) => y);
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  drawing[region] = {
    states: Object.fromEntries(codes.map((code) => [code, toPath(outlines([shapeOf(code)]))])),
    // a frame would cover a small island
    outline: toPath(frame(border.filter((ring) => area(ring) > 30))),
    box: [x, y, Math.max(...xs) - x, Math.max(...ys) - y].map(Math.round),
  };
}

writeFileSync(
  `${root}src/inputs/regions/usMapPaths.json`,
  `${JSON.stringify(drawing, null, 1).replace(/\[\s+([^\]]*?)\s+\]/g, (_, list) => `[${list.replace(/\s+/g, ' ')}]`)}\n`,
);
