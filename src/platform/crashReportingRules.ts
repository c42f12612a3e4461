/** Of the traces that no other one started, one in twenty is sent. */
export function sampleTrace({ parentSampled }: { parentSampled?: boolean }): number {
  return parentSampled === undefined ? 0.05 : Number(parentSampled);
}

/** A thrown text has no stack to be grouped by: each distinct text becomes a group of its own. */
export function groupThrownText<Event extends { fingerprint?: string[] }>(event: Event, thrown: unknown): Event {
  return typeof thrown === 'string' ? { ...event, fingerprint: ['{{ default }}', thrown] } : event;
}
