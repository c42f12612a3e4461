/** In whole percent, and never more than is done: 29 of 50 tasks are 57. */
export function getCompletion({ completed, incomplete }: { completed: number; incomplete: number }): number {
  const all = completed + incomplete;
  return all === 0 ? 0 : Math.floor((completed / all) * 100);
}
