/** So far (px) a wheel or trackpad is pushed for a card. */
const STEP = 30;
/** After such a silence a new push begins, and a lasting one turns the next card no earlier (ms). */
const PAUSE = 180;
const LOCK = 500;

type Push = Pick<WheelEvent, 'deltaY' | 'timeStamp'>;

/** One push, one card: a notch of a wheel as well as the long run of a trackpad. */
export class WheelPushes {
  private way = 0;
  private last = 0;
  /** The strongest event of this push. What comes after it is the trackpad's own run. */
  private peak = 0;
  private turnedAt?: number;

  /** Where this event leads: 1 to the next card, -1 back to the last one, 0 nowhere (yet). */
  turn({ deltaY, timeStamp }: Push): number {
    const strength = Math.abs(deltaY);
    if (timeStamp - this.last > PAUSE) Object.assign(this, { way: 0, peak: 0, turnedAt: undefined });
    this.last = timeStamp;
    this.way += deltaY;
    this.peak = Math.max(this.peak, strength);
    const isRunningOn = this.turnedAt !== undefined && (strength < this.peak || timeStamp - this.turnedAt < LOCK);
    if (isRunningOn || Math.abs(this.way) < STEP) return 0;
    const step = Math.sign(this.way);
    this.use(timeStamp);
    return step;
  }

  /** This push has moved something: the rest of it turns no card. */
  use(timeStamp: number): void {
    Object.assign(this, { way: 0, last: timeStamp, turnedAt: timeStamp });
  }
}
