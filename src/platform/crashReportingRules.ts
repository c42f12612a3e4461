/** Of the traces that no other one started, one in twenty is sent. */
export function sampleTrace({ parentSampled }: { parentSampled?: boolean }): number {
  return parentSampled === undefined ? 0.05 : Number(parentSampled);
}

/**
 * A request as reports list it, without what stands behind the "?" of its address: that is what a student has typed, such
 * as where she lives.
 */
export function hideQuery<Step extends { data?: Record<string, unknown> }>(step: Step): Step {
  if (!step.data) return step;
  const hide = (value: unknown) =>
    typeof value === 'string' && /^(https?:|\?)/.test(value) ? value.replace(/[?#].*/s, '') : value;
  return { ...step, data: Object.fromEntries(Object.entries(step.data).map(([name, value]) => [name, hide(value)])) };
}

/** A thrown text has no stack to be grouped by: each distinct text becomes a group of its own. */
export function groupThrownText<Event extends { fingerprint?: string[] }>(event: Event, thrown: unknown): Event {
  return typeof thrown === 'string' ? { ...event, fingerprint: ['{{ default }}', thrown] } : event;
}
