/** What `work` comes to, or undefined when that takes longer than `time` milliseconds; the work itself goes on. */
export async function withinTime<Result>(work: Promise<Result>, time: number): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeUp = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, time, undefined);
  });
  try {
    return await Promise.race([work, timeUp]);
  } finally {
    clearTimeout(timer);
  }
}
