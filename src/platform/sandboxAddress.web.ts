/** The sandbox serves the finished web build itself, so its own address is where the page came from. */
export const sandboxAddress =
  process.env.EXPO_PUBLIC_SANDBOX_URL ?? (typeof location === 'undefined' ? 'http://127.0.0.1:4000' : location.origin);
