const MINUTE = 60 * 1000;

/** Essay prompts change once a year. */
export const essayQueryOptions = { staleTime: 5 * MINUTE, gcTime: 10 * MINUTE, retry: 2 };
