import { RequestError } from '@/core/http/RequestError';
import { LoadFailure } from '@/design/surfaces/LoadFailure';

type Props = {
  /** As in "We couldn't load …". */
  thing: string;
  /** Why it failed, if a request did. */
  error?: unknown;
  onRetry: () => void;
};

/** In place of editors' content: it couldn't be loaded, or doesn't exist any more. */
export function ContentFailure({ thing, error, onRetry }: Props) {
  if (error instanceof RequestError && error.response?.status === 404) return <ContentGone thing={thing} />;
  return <LoadFailure text={`We couldn't load ${thing}. Check your connection, then try again.`} onRetry={onRetry} />;
}

export const ContentGone = ({ thing }: Pick<Props, 'thing'>) => (
  <LoadFailure text={`Sorry, ${thing} isn't available any more.`} />
);
