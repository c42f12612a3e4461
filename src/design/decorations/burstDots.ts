export type BurstDot = {
  id: number;
  /** Milliseconds until the dot appears. */
  delay: number;
  originX: number;
  originY: number;
  /** How far it travels. */
  x: number;
  y: number;
  size: number;
};

type Box = { width: number; height: number };

/** The larger the box, the more dots. */
export function countDots({ width, height }: Box): number {
  return Math.min(Math.max(Math.floor(width * height * 0.0035), 8), 30);
}

/** Dots that fly straight out of the edges of a box, each edge with the same chance. */
export function drawBurst(box: Box, maxDistance: number, random: () => number = Math.random): BurstDot[] {
  return Array.from({ length: countDots(box) }, (_, id) => {
    const edge = Math.floor(random() * 4);
    const distance = maxDistance + random() * 10;
    const alongX = random() * box.width;
    const alongY = random() * box.height;
    const path = [
      { originX: alongX, originY: 0, x: 0, y: -distance },
      { originX: box.width, originY: alongY, x: distance, y: 0 },
      { originX: alongX, originY: box.height, x: 0, y: distance },
      { originX: 0, originY: alongY, x: -distance, y: 0 },
    ][edge] as Pick<BurstDot, 'originX' | 'originY' | 'x' | 'y'>;
    return { id, ...path, delay: random() * 100, size: 5 + random() * 4 };
  });
}
