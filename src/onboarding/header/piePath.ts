/** A pie filled clockwise from the top, as the path of a drawing `2 * radius` wide. */
export function piePath(percent: number, radius: number): string {
  'worklet';
  const share = percent / 100;
  if (share <= 0) return '';
  const arcTo = (x: number, y: number, large: 0 | 1) => `A ${radius} ${radius} 0 ${large} 1 ${x} ${y}`;
  const top = `${radius} 0`;
  // an arc that ends where it begins draws nothing: the full pie is two halves
  if (share >= 1) return `M ${top} ${arcTo(radius, 2 * radius, 1)} ${arcTo(radius, 0, 1)} Z`;

  const angle = share * 2 * Math.PI;
  const x = radius + radius * Math.sin(angle);
  const y = radius - radius * Math.cos(angle);
  return `M ${radius} ${radius} L ${top} ${arcTo(x, y, share > 0.5 ? 1 : 0)} Z`;
}
