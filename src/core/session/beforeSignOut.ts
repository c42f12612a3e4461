import { withinTime } from '@/core/utils/withinTime';

type Step = (signal: AbortSignal) => Promise<unknown>;
const steps = new Set<Step>();

/** What still needs the session, such as changes that wait for their upload, gets a moment before it ends. */
export const beforeSignOut = {
  /** The step gets a signal that its time is over: soon the next student may be there. Returns how to take it away again. */
  register(step: Step): () => void {
    steps.add(step);
    return () => {
      steps.delete(step);
    };
  },
  /** Ends when every step has, or after `patience` milliseconds. Never fails: the student leaves in any case. */
  async run(patience: number): Promise<void> {
    const end = new AbortController();
    await withinTime(Promise.allSettled([...steps].map(async (step) => step(end.signal))), patience);
    end.abort();
  },
};
