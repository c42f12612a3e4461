/** Names the one wrong call that a screen can make: an event that this service doesn't raise. */
function invalidEvent(event: string, step: 'subscribed to' | 'unsubscribed from', service: string): Error {
  return new Error(`Invalid event "${event}" ${step} in ${service}`);
}

/** How a service tells screens about changes: `Events` maps each event's name to what its subscribers get. */
export class ServiceEvents<Events extends Record<string, unknown>> {
  private readonly service: string;
  private readonly subscribers: Map<keyof Events, Map<string, (payload: never) => void>>;
  private counter = 0;

  constructor(service: string, events: (keyof Events & string)[]) {
    this.service = service;
    this.subscribers = new Map(events.map((event) => [event, new Map()]));
  }

  on<Event extends keyof Events & string>(event: Event, callback: (payload: Events[Event]) => void): string {
    const callbacks = this.subscribers.get(event);
    if (!callbacks) throw invalidEvent(event, 'subscribed to', this.service);
    const id = String(this.counter++);
    callbacks.set(id, callback);
    return id;
  }

  off(event: keyof Events & string, id: string): void {
    const callbacks = this.subscribers.get(event);
    if (!callbacks) throw invalidEvent(event, 'unsubscribed from', this.service);
    if (!callbacks.delete(id)) {
      console.warn(`Attempting to unsubscribe from non-existent subscription ID "${id}" for event "${event}"`);
    }
  }

  isSubscribed(event: keyof Events & string, id: string): boolean {
    return this.subscribers.get(event)?.has(id) ?? false;
  }

  /** Tells every subscriber, in the order in which they came. */
  raise<Event extends keyof Events & string>(event: Event, payload: Events[Event]): void {
    for (const callback of [...(this.subscribers.get(event)?.values() ?? [])]) {
      (callback as (payload: Events[Event]) => void)(payload);
    }
  }

  /** Nobody hears anything more: the student has gone. */
  clear(): void {
    for (const callbacks of this.subscribers.values()) callbacks.clear();
  }
}
