import { useIsLater } from '@/core/utils/useIsLater';
import { LottieSpinner } from './LottieSpinner';

/** For what mostly comes first: a spinner that moves for a moment would only hold it up. `after` is in milliseconds. */
export function LateSpinner({ after }: { after: number }) {
  return useIsLater(after) && <LottieSpinner />;
}
