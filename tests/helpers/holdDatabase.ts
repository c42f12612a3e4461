import type { BrowserContext } from '@playwright/test';

/** As over a slow connection, the browser can't load the database until the returned function is called. */
export async function holdDatabase(context: BrowserContext): Promise<() => void> {
  const { promise: isLoaded, resolve: load } = Promise.withResolvers<void>();
  await context.route('**/@powersync/worker.js', async (route) => {
    await isLoaded;
    await route.continue();
  });
  return load;
}
