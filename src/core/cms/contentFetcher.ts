import { crashReporting } from '@/platform/crashReporting';

type Options<Fallback> = {
  /** The console's line about a failure. */
  failure: string;
  fallback: Fallback;
  /** Whether crash reporting hears of it too. */
  isReported?: boolean;
};

/**
 * A call for content that gives `fallback` when it fails, so that a screen shows its empty state.
 *
 * A query uses its `orThrow` form: then a failed call leaves the content that the cache already has, and counts as
 * outdated. The fallback would replace a page that the student could read a minute ago.
 */
export function contentFetcher<Args extends unknown[], Content, Fallback>(
  load: (...args: Args) => Promise<Content>,
  { failure, fallback, isReported = false }: Options<Fallback>,
) {
  const orThrow = async (...args: Args): Promise<Content> => {
    try {
      return await load(...args);
    } catch (error) {
      if (isReported) crashReporting.captureException(error);
      console.error(failure, error);
      throw error;
    }
  };
  const fetcher = (...args: Args): Promise<Content | Fallback> => orThrow(...args).catch(() => fallback);
  return Object.assign(fetcher, { orThrow });
}
