import { debug } from '@/core/debug/debug';
import { resettableStores } from '@/core/storage/resettableStores';
import { shouldShowBackChevron } from './CTIKO_ROUTE_REGISTRY';
import { type CTikoMessage, type CTikoMessageInput, messagePriorities } from './CTikoMessage';

type Callbacks = {
  onMessage: (message: CTikoMessage | null) => void;
  onRoute: (path: string) => void;
  onGoBack: (canGoBack: boolean) => void;
  onClear: () => void;
};

/** Timers take no longer waits: they would fire at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

/**
 * Keeps everything that screens want Tiko to say, and after each change hands over the one message that fits where the
 * student is. A message leaves only when its time is over: it shows again when the student comes back to its screen.
 */
export class CTikoDataService {
  private readonly getPathname: () => string;
  private readonly queue = new Map<string, CTikoMessage>();
  private activeRoute: string | null = null;
  private callbacks?: Callbacks;
  private nextCheck?: ReturnType<typeof setTimeout>;

  constructor(getPathname: () => string) {
    this.getPathname = getPathname;
    // what was said to one student is not for the next
    resettableStores.register(() => {
      this.queue.clear();
      this.update();
    });
    debug.service('Tiko: service created');
  }

  startMessagePipeline(
    onMessage: Callbacks['onMessage'],
    onRoute: Callbacks['onRoute'],
    onGoBack: Callbacks['onGoBack'],
    onClear: Callbacks['onClear'],
  ): void {
    this.callbacks = { onMessage, onRoute, onGoBack, onClear };
    this.updateNavigation();
  }

  stopMessagePipeline(): void {
    clearTimeout(this.nextCheck);
    this.callbacks = undefined;
    this.queue.clear();
  }

  /** To be called when the student has gone to another screen. */
  updateNavigation(): void {
    if (!this.callbacks) return;
    this.activeRoute = this.getPathname();
    debug.navigation('Tiko: route', this.activeRoute);
    this.update();
  }

  getServiceContext() {
    if (!this.callbacks) throw new Error('CTikoDataService not started. Call startMessagePipeline first.');
    return {
      sendMessage: (input: CTikoMessageInput) => this.sendMessage(input),
      clearMessage: () => this.clearMessage(),
    };
  }

  /** Takes the bubble away. The message stays in the queue and may come back with the next change. */
  clearMessage(): void {
    this.callbacks?.onClear();
  }

  filterMessagesByRoute(queue: ReadonlyMap<string, CTikoMessage>, route: string): CTikoMessage[] {
    return [...queue.values()].filter(
      ({ showOnScreens }) => showOnScreens === 'any' || (Array.isArray(showOnScreens) && showOnScreens.includes(route)),
    );
  }

  private sendMessage(input: CTikoMessageInput): void {
    const createdAt = Date.now();
    const message: CTikoMessage = {
      displayType: 'bubble',
      ...input,
      showOnScreens: input.showOnScreens ?? [this.getPathname()],
      id: `msg_${createdAt}_${Math.random().toString(36).slice(2, 11)}`,
      createdAt,
      expiresAt: input.timeout ? createdAt + input.timeout : undefined,
    };
    this.queue.set(message.id, message);
    debug.stream('Tiko: message', message);
    this.update();
  }

  private update(): void {
    this.dropExpired();
    if (!this.callbacks) return;
    const { onMessage, onRoute, onGoBack } = this.callbacks;
    onMessage(this.chooseMessage());
    onRoute(this.getPathname());
    onGoBack(shouldShowBackChevron(this.activeRoute));
  }

  private chooseMessage(): CTikoMessage | null {
    if (this.activeRoute === null) return null;
    const rank = (message: CTikoMessage) => messagePriorities.indexOf(message.priority);
    const [best] = this.filterMessagesByRoute(this.queue, this.activeRoute).sort(
      (first, second) => rank(first) - rank(second) || second.createdAt - first.createdAt,
    );
    return best ?? null;
  }

  private dropExpired(): void {
    const now = Date.now();
    let next = Number.POSITIVE_INFINITY;
    for (const { id, expiresAt = next } of this.queue.values()) {
      if (expiresAt < now) this.queue.delete(id);
      else next = Math.min(next, expiresAt);
    }
    clearTimeout(this.nextCheck);
    // a message is valid up to and with its last millisecond; a timer that fires early only leads to the next one
    if (next < Number.POSITIVE_INFINITY) {
      this.nextCheck = setTimeout(() => this.update(), Math.min(next - now + 1, LONGEST_WAIT));
    }
  }
}
