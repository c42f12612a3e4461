import { queryClient } from './queryClient';

/** Something that a student asks for outside of `useMutation`: like those, it takes the last failure's toast away. */
export const attempt = <Result>(work: () => Promise<Result>): Promise<Result> =>
  queryClient.getMutationCache().build(queryClient, { mutationFn: work }).execute(undefined);
