import { withinTime } from '@/core/utils/withinTime';

type Step = () => Promise<unknown>;
const steps = new Set<Step>();

/** What still needs the session, such as changes that wait for their upload, gets a moment before it ends. */
export const beforeSignOut = {
  /** Returns how to take the step away again. */
  register(step: Step): () => void {
    steps.add(step);
    return () => {
      steps.delete(step);
    };
  },
  /** Ends when every step has, or after `patience` milliseconds. Never fails: the student leaves in any case. */
  async run(patience: number): Promise<void> {
    await withinTime(Promise.allSettled([...steps].map(async (step) => step())), patience);
  },
};
